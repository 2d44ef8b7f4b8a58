export const setStringAsync = jest.fn(async () => true);
