/** Phones read codes by themselves. */
export const prepareScanner = async (): Promise<void> => {};
