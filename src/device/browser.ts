/** The address by which a browser opened the application. Phones hand their links over themselves. */
export const openedBy: string | undefined = undefined;

/** A phone's own button is heard by the platform's windows and by the navigation. */
export const onBackButton = (_: () => boolean): void => {};
