import type { Permission, PermissionStatus } from "./permissions";

const states: Record<PermissionState, PermissionStatus> = { granted: "granted", prompt: "denied", denied: "blocked" };

/** A browser gets no push messages, and asks for the camera and the contacts by itself. */
export async function checkPermission(permission: Permission): Promise<PermissionStatus> {
  if (permission === "camera" || permission === "contacts") return "granted";
  if (permission !== "location" || !navigator.geolocation) return "unavailable";
  // Some browsers don't tell. They ask the user when the position is read.
  const answer = await navigator.permissions?.query({ name: "geolocation" }).catch(() => undefined);
  return answer ? states[answer.state] : "granted";
}

/** Reads the position, since only then a browser asks the user. The timeout of 0 avoids waiting for the position. */
export const requestPermission = (_: Permission): Promise<PermissionStatus> =>
  new Promise((resolve) => {
    const refused = ({ code, PERMISSION_DENIED }: GeolocationPositionError) =>
      resolve(code === PERMISSION_DENIED ? "denied" : "granted");
    navigator.geolocation.getCurrentPosition(() => resolve("granted"), refused, { timeout: 0, maximumAge: Infinity });
  });
