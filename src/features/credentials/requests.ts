import type { Call } from "../../core/request";

const change = <Data>(name: string, url: string, body: object): Call<Data> => ({
  name,
  endpoint: "endpointUser",
  method: "post",
  url,
  body,
});

export const createPin = (pin: string) => change("pin", "user/pin/new", { pin });
export const changePin = (old_pin: string, new_pin: string) => change("pin", "user/pin/update", { old_pin, new_pin });
export const changePassword = (old_password: string, new_password: string) =>
  change("password", "user/password/update", { old_password, new_password });

/** `password` is the password of the guardian's account. */
export const changeCardPin = (student_id: number | string | undefined, new_pin_student: string, password: string) => ({
  ...change("card_pin", "students/pin", { student_id, new_pin_student, password }),
  endpoint: "endpointGuardian" as const,
  method: "patch" as const,
});

export const resetPin = (bySms: boolean) =>
  change<{ message?: string } | null>("reset_pin", "user/pin/reset", { via_sms: bySms ? 1 : 0 });

export const savingsBalance = (): Call<{ eva?: { balance?: number | string } }> => ({
  name: "balance",
  endpoint: "endpointSaving",
  url: "users/savings/all/balance",
});
