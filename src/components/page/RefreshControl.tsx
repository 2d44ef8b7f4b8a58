/** The pull-to-refresh of lists and scrolling pages. */
export { RefreshControl } from "react-native";
