import type { PartnerApp, User } from "../../core/records";
import type { Call } from "../../core/request";
import { store } from "../../core/store";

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
}

interface NewAccount extends KnownAccount {
  /** Of the institution. */
  app_code: string;
  password: string;
}

const post = <Data>(name: string, url: string, body: object): Call<Data> => ({
  name,
  endpoint: "endpointUser",
  method: "post",
  url,
  body,
});

/** Tells the services which phone to send messages to. */
const pushToken = () => store.getState().main.fcm;

export const signIn = (session: NewSession) =>
  post<SignedIn>("signin", "user/signin", { ...session, fcm: pushToken() });

/** Answers nothing for a number that has no account. */
export const checkAccount = (phone_country: string, phone: string) =>
  post<KnownAccount | null>("check_account", "user/check", { phone_country, phone });

/** Whether a number has an account; some services write an empty list for nothing. */
export const isKnown = (answer: KnownAccount | null): answer is KnownAccount => !!answer?.phone;

/** Makes an account, or joins a known one with its password, and signs in. */
export const signUp = ({ app_code, name, phone, phone_country, email, password }: NewAccount) => {
  const account = { app_code, fullname: (name ?? "").trim(), phone, phone_country, email, password };
  return post<SignedIn>("signup", "user/signup", { ...account, fcm_id: pushToken() });
};

export const resetPassword = (account: string, bySms: boolean) =>
  post<{ message?: string } | null>("reset_password", "user/password/reset", { account, via_sms: bySms ? 1 : 0 });

export const partnerList = (): Call<PartnerApp[]> => ({
  name: "pesantren_list",
  endpoint: "endpointUser",
  url: "apps/lumora",
});
