import type { ScreenProps } from "../../../components/page/routes";
import { useUser } from "../../../core/user";
import type { CheckinParams } from "../records";
import { attendanceOf } from "../requests";
import { CheckIn } from "./CheckIn";
import { CheckOut } from "./CheckOut";
import { outside, type Way } from "./ways";

/** Checks the user in for today's work in a role. If they are checked in already, checks them out. */
export default function GeneralCheckin({ route }: ScreenProps<CheckinParams>) {
  const { user } = useUser();
  const { type, id = user?.id, attendance } = route.params;
  const { idField } = attendanceOf(type);
  const who = { role: type, ...(idField && { [idField]: id }) };
  const way: Way = { type, who, margin: 5, outside, home: true };
  return attendance ? <CheckOut way={way} day={attendance} /> : <CheckIn way={way} />;
}
