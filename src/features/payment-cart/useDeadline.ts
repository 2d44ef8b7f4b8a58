import { useCountdown } from "../../core/useCountdown";

/** What is left until a deadline, as "1:5:7" without the days. Where nobody knows one, nothing runs out. */
export function useDeadline(deadline?: Date) {
  const { hours, minutes, seconds, expired } = useCountdown(deadline ?? Number.NaN);
  return { left: deadline && `${hours}:${minutes}:${seconds}`, expired: !!deadline && expired };
}
