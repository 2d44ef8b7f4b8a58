import { stackOf } from "../../../components/page/routes";
import Check from "./Check";
import Choose from "./Choose";
import Create from "./Create";

/** A number that has an account goes on to `register_choose`, a new one to `register_create`. */
export const RegisterSteps = stackOf({
  register_check: { screen: Check, header: false },
  register_choose: { screen: Choose, header: false },
  register_create: { screen: Create, header: false },
});
