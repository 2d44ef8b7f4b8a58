import type { PartnerApp, User } from "../../core/records";
import type { Call } from "../../core/request";
import { store } from "../../core/store";

/** The service's reply to a sign-in or a registration. */
export interface SignedIn {
  user: User;
  session: { session: string; expired_on: string };
}

/** What the service says about an account to anybody who enters its phone number. */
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
  /** The country's calling code. */
  country_code: string;
}

interface NewAccount extends KnownAccount {
  /** The institution's code. */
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

/** The token by which the services send push messages to this phone. */
const pushToken = () => store.getState().main.fcm;

export const signIn = (session: NewSession) =>
  post<SignedIn>("signin", "user/signin", { ...session, fcm: pushToken() });

/**
 * For a number without an account, the reply has no data. `phone_country` is the country's two-letter code at the
 * sign-in, but its calling code in the registration.
 */
export const checkAccount = (phone_country: string, phone: string) =>
  post<KnownAccount | null>("check_account", "user/check", { phone_country, phone });

/** Whether a number has an account. If it has none, some services send an empty list in place of no data. */
export const isKnown = (answer: KnownAccount | null): answer is KnownAccount => !!answer?.phone;

/** Makes an account. For a number that has one, joins another institution by its password. Signs the user in. */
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
