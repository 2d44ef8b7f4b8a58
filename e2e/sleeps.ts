import type { Phone } from "./phone";

/** Turns the phone's screen off until this time. Meanwhile its timers stand still. */
export async function sleeps(phone: Phone, until: number) {
  const turn = (state: "hidden" | "visible") =>
    phone.page.evaluate((state) => {
      Object.defineProperty(document, "visibilityState", { configurable: true, value: state });
      document.dispatchEvent(new Event("visibilitychange"));
    }, state);
  await turn("hidden");
  await phone.page.clock.setSystemTime(until);
  await turn("visible");
}
