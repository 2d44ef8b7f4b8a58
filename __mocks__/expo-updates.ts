export const isEnabled = false;
export const manifest = {};
