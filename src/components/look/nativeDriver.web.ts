/** A browser has no animation thread, and asking for it is answered with a warning. */
export const useNativeDriver = false;
