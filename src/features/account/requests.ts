import type { User } from "../../core/records";
import type { Call } from "../../core/request";

/** What signing in and signing up answer. */
export interface SignedIn {
  user: User;
  session: { session: string; expired_on: string };
}

/** What the service tells of an account to somebody who knows its number. */
export interface KnownAccount {
  name: string;
  phone: string;
  phone_country: string;
  email: string;
}

interface NewSession {
  password: string;
  /** A phone number as typed, or an e-mail address. */
  account: string;
  /** The calling code. */
  country_code: string;
  fcm: string;
}

interface NewAccount extends Omit<KnownAccount, "name"> {
  /** Of the institution. */
  app_code: string;
  fullname: string;
  password: string;
  fcm_id: string;
}

const post = <Data>(name: string, url: string, body: object): Call<Data> => ({
  name,
  endpoint: "endpointUser",
  method: "post",
  url,
  body,
});

export const signIn = (session: NewSession) => post<SignedIn>("signin", "user/signin", session);

/** Answers nothing for a number that has no account. */
export const checkAccount = (phone_country: string, phone: string) =>
  post<KnownAccount | null>("check_account", "user/check", { phone_country, phone });

/** Makes an account, or joins a known one with its password, and signs in. */
export const signUp = (account: NewAccount) => post<SignedIn>("signup", "user/signup", account);

export const resetPassword = (account: string, bySms: boolean) =>
  post<{ message: string }>("reset_password", "user/password/reset", { account, via_sms: bySms ? 1 : 0 });
