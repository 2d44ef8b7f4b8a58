import type { scriptUpdates as onPhones } from "./scriptUpdates";

/** A browser loads the newest script by itself. */
export const scriptUpdates: typeof onPhones = {
  label: "",
  isAvailable: async () => false,
  download: async () => false,
  restart: async () => window.location.reload(),
};
