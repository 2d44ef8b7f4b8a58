import { PlaceChooser } from "./PlaceChooser";
import { useMapCentre } from "./useMapCentre";

/** Chooses a point on a map, as a screen's whole content. */
export function MapSelect({ onPress }: { onPress: (latitude: number, longitude: number) => void }) {
  const [centre, setCentre] = useMapCentre();
  return (
    <PlaceChooser
      centre={centre}
      setCentre={setCentre}
      onPick={({ latitude, longitude }) => onPress(latitude, longitude)}
    />
  );
}
