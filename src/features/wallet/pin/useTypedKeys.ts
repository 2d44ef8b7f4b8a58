/** Does nothing on phones, where the user taps the keypad. */
export const useTypedKeys = (_: (key: string) => void): void => {};
