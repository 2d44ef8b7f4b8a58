/**
 * Sets the time zone of the stand-in services, which is the school's. Imported before everything else, since the
 * services date their data when they are loaded.
 */
process.env.TZ = "Asia/Jakarta";
