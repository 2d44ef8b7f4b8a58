import { type RouteName, returnTo } from "../../core/navigation";
import type { ScreenProps } from "../page/routes";
import { MapSelect } from "./MapSelect";

/** Lets the user choose a point on a map, and gives it to the route `screen`. */
export default function MapScreen({ route }: ScreenProps<{ screen: RouteName }>) {
  return <MapSelect onPress={(lat, long) => returnTo(route.params.screen, { lat, long })} />;
}
