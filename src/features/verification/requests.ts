import type { Call } from "../../core/request";

/** Asks the service to send a link to the user's number. Opening the link verifies the number. */
export const phoneLink = (): Call => ({
  name: "verify_phone",
  endpoint: "endpointUser",
  method: "post",
  url: "user/verification/phone/otp",
});

/** Applies for the savings account. What the service finds wrong with the application stands in `errors`. */
export const activateAccount = (application: object): Call<{ errors?: unknown } | null> => ({
  name: "activation",
  endpoint: "endpointSaving",
  method: "post",
  url: "users/savings/eva/activation",
  body: application,
});
