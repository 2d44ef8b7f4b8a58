import type { push as onPhones } from "./push";

const never = () => ({ remove: () => {} });

/** A browser gets no push messages. */
export const push: typeof onPhones = {
  token: async () => undefined,
  onToken: never,
  giveUpToken: async () => {},
  createChannel: async () => {},
  show: async () => {},
  dismissAll: async () => {},
  onMessage: never,
  onTap: never,
  launching: () => undefined,
};
