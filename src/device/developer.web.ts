export const developerHost = (): string => window.location.hostname || "localhost";
