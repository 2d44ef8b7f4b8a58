import type { Call } from "../request";

export const unreadNotices = (): Call<{ unread?: number | string | null } | null> => ({
  name: "notifications",
  endpoint: "endpointUser",
  url: "user/notifications",
  params: { pagination: false },
});

/** Tells the service under which push token the signed-in user can be reached. */
export const registerToken = (): Call => ({
  name: "fcm",
  endpoint: "endpointUser",
  url: "user/fcm",
  method: "post",
});
