/** Browsers can't run animations without the application's code, and the library warns if they are asked to. */
export const useNativeDriver = false;
