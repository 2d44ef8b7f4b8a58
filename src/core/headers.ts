import { device } from "../device/info";
import { credentials } from "../settings/environment";
import { BRANCH_APP_DATA } from "./branchConfig";
import type { MainState } from "./slices/main";

/** The headers that every request carries. */
export type RequestHeaders = Record<string, string>;

const text = (value: unknown): string => (value ? String(value) : "");

const fixed = (): RequestHeaders => ({
  Authorization: `Basic ${btoa(credentials.client)}`,
  "X-Access-Token": credentials.accessToken,
  "X-Device-ID": device.id,
  "X-Device-Type": device.platform,
  "X-Device-Brand": device.brand.toLowerCase(),
  "X-Device-Model": device.model.toLowerCase(),
  "Content-Type": "application/json",
  "X-APP-NAME": BRANCH_APP_DATA.name,
  "X-App-Version": device.version,
});

/** The headers of a phone on which nobody is signed in. */
export const initialHeaders = (): RequestHeaders => ({
  ...fixed(),
  "X-App-ID": BRANCH_APP_DATA.app_id || device.applicationId,
  "X-DORM-ID": text(BRANCH_APP_DATA.dorm_id),
  "X-User-ID": "",
  "X-Lat": "",
  "X-Long": "",
  "X-Device-Session": "",
  "X-User-Phone": "",
  "X-User-Account-No": "",
  "X-COOP-ID": String(BRANCH_APP_DATA.coop_id ?? null),
  "X-FCM-ID": "",
  "X-Device-Name": device.name,
});

/** The headers, worked out from what the phone remembers. They are never saved, since they hold the session's token. */
export const currentHeaders = ({ user, pesantren, lat, long, fcm, attendanceUser }: MainState): RequestHeaders => ({
  ...fixed(),
  ...stationHeaders(attendanceUser),
  "X-App-ID": pesantren?.app_id || BRANCH_APP_DATA.app_id || device.applicationId,
  "X-DORM-ID": text(pesantren?.dorm_id || BRANCH_APP_DATA.dorm_id),
  ...userHeaders(user),
  "X-Lat": String(lat),
  "X-Long": String(long),
  "X-COOP-ID": text(pesantren?.coop_id),
  "X-FCM-ID": fcm,
});

/**
 * The headers of a phone that stands at a gate and takes attendance there. Its "X-Device-ID" isn't among them: after a
 * restart that is the phone's own again.
 */
export const stationHeaders = (station: MainState["attendanceUser"]): RequestHeaders =>
  station ? { "X-Device-Name": station.name, "X-Device-Location": station.location } : {};

const userHeaders = (user: MainState["user"]): RequestHeaders => ({
  "X-User-ID": text(user?.id),
  "X-Device-Session": text(user?.session),
  "X-User-Phone": text(user?.phone),
  "X-User-Account-No": text(user?.eva),
});

/** The headers that change with a new user record. A field that the record lacks leaves its header as it is. */
export const changedUserHeaders = (user: MainState["user"]): RequestHeaders =>
  Object.fromEntries(Object.entries(userHeaders(user)).filter(([, value]) => value));
