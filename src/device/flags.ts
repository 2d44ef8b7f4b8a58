/** Whether the system has pictures for flags. */
export const hasFlags = true;
