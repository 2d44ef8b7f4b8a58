import type { Phone } from "./phone";

/** Walks one step of a journey, with a name that says what the user does and what comes of it. */
export type Step = (name: string, walk: () => Promise<void>) => Promise<void>;

/** What each *.journey.ts exports: somebody's way through the application, which begins on a phone without any data. */
export interface Journey {
  title: string;
  /**
   * For a journey that works in one of the two places only. All others are walked in a browser and on the imitated
   * phone.
   */
  needs?: "browser" | "handset";
  /** The text of the QR code that the phone's camera sees. */
  camera?: string;
  walk(phone: Phone, step: Step): Promise<void>;
}
