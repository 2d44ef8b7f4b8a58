import { useCountdown } from "../../core/useCountdown";

/** The time left until a deadline, such as "1:5:7", without whole days. If the deadline is unknown, nothing expires. */
export function useDeadline(deadline?: Date) {
  const { hours, minutes, seconds, expired } = useCountdown(deadline ?? Number.NaN);
  return { left: deadline && `${hours}:${minutes}:${seconds}`, expired: !!deadline && expired };
}
