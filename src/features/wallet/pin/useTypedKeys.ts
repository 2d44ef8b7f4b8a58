/** Phones have the keypad alone. */
export const useTypedKeys = (_: (key: string) => void): void => {};
