import { PlaceChooser } from "./PlaceChooser";
import { useMapCentre } from "./useMapCentre";

/** A screen's content: a map on which the user chooses a point. */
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
