export const checkForUpdate = async () => ({ updateAvailable: false });
