export { type Feature, features, getUserFeatures, homeFeatures } from "./features";
export { ProfessionItem } from "./ProfessionItem";
export * from "./professions";
