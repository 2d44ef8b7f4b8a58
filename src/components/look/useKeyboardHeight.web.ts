/** A browser makes room for the keyboard by itself. */
export const useKeyboardHeight = () => 0;
