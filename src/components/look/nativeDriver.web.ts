/** Browsers can't do that, and the library warns if it is asked for. */
export const useNativeDriver = false;
