import type { Permission, PermissionStatus } from "./permissions";

const states: Record<PermissionState, PermissionStatus> = { granted: "granted", prompt: "denied", denied: "blocked" };

/** A browser gets no push messages, and asks for the camera and the contacts by itself. */
export async function checkPermission(permission: Permission): Promise<PermissionStatus> {
  if (permission === "camera" || permission === "contacts") return "granted";
  if (permission !== "location" || !navigator.geolocation) return "unavailable";
  // A browser that doesn't tell asks when the position is read.
  const answer = await navigator.permissions?.query({ name: "geolocation" }).catch(() => undefined);
  return answer ? states[answer.state] : "granted";
}

/** A browser asks when the position is read; no fix is waited for here. */
export const requestPermission = (_: Permission): Promise<PermissionStatus> =>
  new Promise((resolve) => {
    const refused = ({ code, PERMISSION_DENIED }: GeolocationPositionError) =>
      resolve(code === PERMISSION_DENIED ? "denied" : "granted");
    navigator.geolocation.getCurrentPosition(() => resolve("granted"), refused, { timeout: 0, maximumAge: Infinity });
  });
