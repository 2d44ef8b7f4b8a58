/**
 * Whether a script didn't load because the host has a newer release, and has deleted the scripts of the running one.
 * Phones have all scripts from the start.
 */
export const isReplaced = () => false;
