/**
 * The school's clocks, which tell the time in its services. Imported before all else: the stand-ins date their data as they
 * are loaded.
 */
process.env.TZ = "Asia/Jakarta";
