/** The address with which a browser has opened the application. Undefined on phones, where links come another way. */
export const openedBy: string | undefined = undefined;

/** Does nothing on phones: there the navigation and the windows hear the back button by themselves. */
export const onBackButton = (_: () => boolean): void => {};
