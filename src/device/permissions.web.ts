import type { Permission, PermissionStatus } from "./permissions";

const states: Record<PermissionState, PermissionStatus> = { granted: "granted", prompt: "denied", denied: "blocked" };

/** A browser gets no push messages, so only the position can be allowed. */
export async function checkPermission(permission: Permission): Promise<PermissionStatus> {
  if (permission !== "location" || !navigator.geolocation) return "unavailable";
  // A browser that doesn't tell asks when the position is read.
  if (!navigator.permissions) return "granted";
  return states[(await navigator.permissions.query({ name: "geolocation" })).state];
}

/** A browser asks when the position is read; no fix is waited for here. */
export const requestPermission = (_: Permission): Promise<PermissionStatus> =>
  new Promise((resolve) => {
    const refused = ({ code, PERMISSION_DENIED }: GeolocationPositionError) =>
      resolve(code === PERMISSION_DENIED ? "denied" : "granted");
    navigator.geolocation.getCurrentPosition(() => resolve("granted"), refused, { timeout: 0, maximumAge: Infinity });
  });
