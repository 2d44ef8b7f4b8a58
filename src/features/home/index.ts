export { features, getUserFeatures } from "./features";
export { MenuItem } from "./MenuItem";
export { useNextPrayer } from "./nextPrayer";
export { ProfessionItem } from "./ProfessionItem";
export { getProfessionName, getProfessions, onNavigateToProfessionProfile } from "./professions";
export type { Banner, CurrentPrayerTimes, PrayerKey, StudentLink } from "./requests";
export { currentPrayerTimes, detachStudent, studentLinks } from "./requests";
export { homeRoutes, roleRoutes } from "./routes";
export { chooseCard, openStudent } from "./students";
