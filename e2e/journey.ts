import type { Phone } from "./phone";

/** One thing that the user does, and what comes of it. */
export type Step = (name: string, walk: () => Promise<void>) => Promise<void>;

/** What each *.journey.ts exports: a person's way through the application, from a fresh installation on. */
export interface Journey {
  title: string;
  /** Where alone it can be walked; any other goes through a browser and on the imitated phone. */
  needs?: "browser" | "handset";
  /** The text of the QR code that lies before the phone's camera. */
  camera?: string;
  walk(phone: Phone, step: Step): Promise<void>;
}
