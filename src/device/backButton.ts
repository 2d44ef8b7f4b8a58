/** A phone's own button is heard by the platform's windows and by the navigation. */
export const onBackButton = (_: () => boolean): void => {};
