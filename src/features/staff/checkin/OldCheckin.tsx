import type { ScreenProps } from "../../../components/page/routes";
import { useUser } from "../../../core/user";
import type { CheckinRecord, StaffRecord } from "../records";
import { CheckIn } from "./CheckIn";
import { CheckOut } from "./CheckOut";
import { oldWays } from "./ways";

interface OldParams {
  /** The user's record in the role. The tutors' screen gets it as `tutor`, the others as `teacher`. */
  teacher?: StaffRecord;
  tutor?: StaffRecord;
  /** Today's check-in. If it is there, the screen checks the user out. */
  attendance?: CheckinRecord;
}

/** The older screens to check in and out, each for one role. The route's name says for which. */
export default function OldCheckin({ route }: ScreenProps<OldParams | undefined>) {
  const { user } = useUser();
  const { teacher, tutor, attendance } = route.params ?? {};
  const oldWay = oldWays[route.name];
  if (!oldWay) return null;
  const way = { ...oldWay, who: oldWay.who((tutor ?? teacher)?.id, user?.id), margin: 0 };
  return attendance ? <CheckOut way={way} day={attendance} /> : <CheckIn way={way} />;
}
