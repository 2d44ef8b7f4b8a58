import { RadioButton } from "../../../components/form/RadioButton";
import { RNTextInput } from "../../../components/form/RNTextInput";
import SelecterV2 from "../../../components/form/SelecterV2";
import { Icons } from "../../../components/look/Icons";
import { Box, inks, Text } from "../../../core/theme";
import type { PlaceKind } from "./place";
import type { usePlace } from "./usePlace";

const names: Record<PlaceKind, string> = {
  office: "Yayasan/Kantor",
  school: "Sekolah",
  dormitory: "Asrama",
  other: "Lainnya",
};

interface PlaceFieldsProps {
  where: ReturnType<typeof usePlace>;
  kinds: readonly PlaceKind[];
}

/** Asks for the kind of place and, for a school or a dormitory, which of the officer's own it is. */
export function PlaceFields({ where, kinds }: PlaceFieldsProps) {
  const { place, change, choices, read } = where;
  const { kind } = place;
  return (
    <Box>
      <Text variant="caption">Lokasi</Text>
      <Box accessibilityRole="radiogroup" marginBottom="s">
        {kinds.map((one) => (
          <RadioButton
            key={one}
            title={names[one]}
            color="primary"
            active={one === kind}
            onPress={() => change({ kind: one })}
          />
        ))}
      </Box>
      {(kind === "school" || kind === "dormitory") && (
        <SelecterV2<{ id: number | string; name: string }>
          key={kind}
          type="single"
          data={choices[kind]}
          selected={place[kind] ? [place[kind]] : []}
          onSave={([chosen]) => change({ [kind]: chosen })}
          modalTitle={`Pilih ${names[kind]}`}
          read={read}
          customButton={(open) => (
            <RNTextInput
              title={{ label: names[kind], type: "require" }}
              placeholder={`Pilih ${names[kind]}`}
              value={place[kind]?.name}
              onPress={open}
              containerStyle={{ marginBottom: undefined }}
              rightIcon={{ icon: <Icons.Feather name="chevron-down" size={18} color={inks.text} /> }}
            />
          )}
        />
      )}
    </Box>
  );
}
