export const shareAsync = jest.fn(async () => {});
