import { type RouteName, returnTo } from "../../core/navigation";
import type { ScreenProps } from "../page/routes";
import { MapSelect } from "./MapSelect";

/** Chooses a point for the route `screen`. */
export default function MapScreen({ route }: ScreenProps<{ screen: RouteName }>) {
  return <MapSelect onPress={(lat, long) => returnTo(route.params.screen, { lat, long })} />;
}
