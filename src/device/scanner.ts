/** Does nothing on phones, which can read codes by themselves. */
export const prepareScanner = async (): Promise<void> => {};
