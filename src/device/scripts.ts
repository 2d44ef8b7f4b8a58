/**
 * Whether a script didn't load because the host has a newer release, and no longer has this one. Phones have all scripts
 * from the start.
 */
export const isReplaced = () => false;
