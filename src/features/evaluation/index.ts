export { ScoreItem } from "./ScoreItem";
