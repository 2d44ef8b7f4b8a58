/** Whether an address names a picture. */
export const isPicture = (address: string): boolean => /\.(jpe?g|png|webp|gif|heic|svg)$/i.test(address);
