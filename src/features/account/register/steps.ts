import { stackOf } from "../../../components/page/routes";
import Check from "./Check";
import Choose from "./Choose";
import Create from "./Create";

/**
 * The steps of the registration. After `register_check`, a number with an account leads to `register_choose`, and a new
 * one to `register_create`.
 */
export const RegisterSteps = stackOf({
  register_check: { screen: Check, header: false },
  register_choose: { screen: Choose, header: false },
  register_create: { screen: Create, header: false },
});
