/**
 * Sets the time zone of the stand-in services, which is the school's. Imported before everything else, since the
 * services date their data when they are loaded.
 */
process.env.TZ = "Asia/Jakarta";

/**
 * The stand-in services date all their data by one day, so no journey may run past midnight. On the imitated phone,
 * midnight comes two hours earlier than in Jakarta. So late in the evening all clocks of a journey are set back.
 */
if (new Date().getHours() > 20) {
  const Real = Date;
  const now = () => Real.now() - 3 * 60 * 60_000;
  globalThis.Date = class extends Real {
    constructor(...parts: []) {
      if (parts.length) super(...parts);
      else super(now());
    }
    static override now = now;
  } as DateConstructor;
}
