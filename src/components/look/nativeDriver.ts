/** Whether the phone can run an animation of place, size or opacity by itself, without the application's code. */
export const useNativeDriver = true;
