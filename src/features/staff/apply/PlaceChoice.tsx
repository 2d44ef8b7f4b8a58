import type { ReactNode } from "react";
import { RadioButton } from "../../../components/form/RadioButton";
import { Loaded } from "../../../components/page/Loaded";
import { Box, type Color, Text } from "../../../core/theme";
import type { ReadState } from "../../../core/useReads";
import { PlaceCard } from "./PlaceCard";
import type { Place } from "./records";

interface PlaceChoiceProps {
  read: ReadState<Place[]>;
  isChosen: (place: Place) => boolean;
  onPress: (place: Place) => void;
  /** Called with all places of the list, and whether they are all chosen already. */
  onAll: (places: Place[], chosen: boolean) => void;
  /** The colour of a chosen place. */
  color: Color;
  caption?: string;
  /** Draws a place for which the user has applied already, in place of a card that can be chosen. */
  decided?: (place: Place) => ReactNode;
}

/** A list to choose places from. */
export const PlaceChoice = ({ read, isChosen, onPress, onAll, color, caption, decided }: PlaceChoiceProps) => (
  <Loaded<Place[]> read={read}>
    {(places) => {
      const allChosen = places.every(isChosen);
      return (
        <Box gap="s">
          <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s">
            <RadioButton
              title="Pilih Semua"
              type="check"
              flex={0}
              active={allChosen}
              onPress={() => onAll(places, allChosen)}
            />
            <Text variant="caption" flexShrink={1}>
              {caption}
            </Text>
          </Box>
          {places.map((place) => (
            <Box key={place.id}>
              {decided?.(place) ?? (
                <PlaceCard name={place.name} chosen={isChosen(place)} color={color} onPress={() => onPress(place)} />
              )}
            </Box>
          ))}
        </Box>
      );
    }}
  </Loaded>
);
