/** Whether the platform itself can run an animation of position, size or opacity. */
export const useNativeDriver = true;
