import { CheckBox } from "../../../../components/form/CheckBox";
import { EmptyState } from "../../../../components/list/FlatList";
import { SchoolListItem } from "../../../../components/list/SchoolListItem";
import { Loaded } from "../../../../components/page/Loaded";
import { Box, Text } from "../../../../core/theme";
import type { ReadState } from "../../../../core/useReads";
import type { Place, PlaceKind } from "../records";
import type { PlaceChoice } from "../usePlaceChoice";

interface PlaceRowsProps {
  kind: PlaceKind;
  read: ReadState<Place[]>;
  choice: PlaceChoice;
  /** Shows a box above the rows that chooses all of them. */
  withAll?: boolean;
}

/** A list of places to choose from. */
export const PlaceRows = ({ kind, read, choice, withAll }: PlaceRowsProps) => (
  <Loaded<Place[]> read={read}>
    {(rows) => {
      const places = rows.map((place) => ({ ...place, kind }));
      const allChosen = choice.chosen.length === places.length;
      return (
        <Box>
          {withAll && (
            <Box flexDirection="row" justifyContent="flex-end" alignItems="center" gap="s" marginBottom="s">
              <Text variant="smallbold">Pilih Semua</Text>
              <CheckBox label="Pilih Semua" value={allChosen} onPress={() => choice.replace(allChosen ? [] : places)} />
            </Box>
          )}
          {!places.length && (
            <Box alignItems="center">
              <EmptyState emptyMessage="Tidak Ada Data" />
              <Text variant="caption">Harap hubungi admin atau muat ulang halaman ini</Text>
            </Box>
          )}
          {places.map((place) => (
            <SchoolListItem
              key={place.id}
              data={place}
              active={choice.has(place)}
              onActive={() => choice.toggle(place)}
              onInActive={() => choice.toggle(place)}
            />
          ))}
        </Box>
      );
    }}
  </Loaded>
);
