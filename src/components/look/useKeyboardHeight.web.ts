/** A browser makes its own room for the keyboard. */
export const useKeyboardHeight = () => 0;
