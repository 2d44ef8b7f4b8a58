export { memberList } from "./requests";
