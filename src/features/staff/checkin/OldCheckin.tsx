import type { ScreenProps } from "../../../components/page/routes";
import { useUser } from "../../../core/user";
import type { CheckinRecord, StaffRecord } from "../records";
import { CheckIn } from "./CheckIn";
import { CheckOut } from "./CheckOut";
import { oldWays } from "./ways";

interface OldParams {
  /** The user's record in the role, by the name that the role's screen knows. */
  teacher?: StaffRecord;
  tutor?: StaffRecord;
  /** Today's record; without one the day begins. */
  attendance?: CheckinRecord;
}

/** The check-ins of single roles, which are opened by name alone. */
export default function OldCheckin({ route }: ScreenProps<OldParams | undefined>) {
  const { user } = useUser();
  const { teacher, tutor, attendance } = route.params ?? {};
  const own = oldWays[route.name];
  if (!own) return null;
  const way = { ...own, who: own.who((tutor ?? teacher)?.id, user?.id), margin: 0 };
  return attendance ? <CheckOut way={way} day={attendance} /> : <CheckIn way={way} />;
}
