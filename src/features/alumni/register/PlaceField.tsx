import { PressField } from "../../../components/form/PressField";
import type { BoundField } from "../../../components/form/RecordForm";
import { useFormField } from "../../../components/form/useFormField";
import { Button } from "../../../components/look/Button";
import { navigate } from "../../../core/navigation";
import { Box } from "../../../core/theme";
import { EMPTY } from "./Choice";
import type { useVillage } from "./useVillage";

interface PlaceFieldProps extends BoundField {
  village: ReturnType<typeof useVillage>;
}

/** Where the user lives, which they choose on a map. The field shows the coordinates until the village is known. */
export function PlaceField({ village: { data, error, refetch }, ...field }: PlaceFieldProps) {
  const { value: point, onBlur, message } = useFormField(field, { required: true });
  const names = data?.province_name
    ? [data.province_name, data.city_name, data.district_name, data.village_name]
    : [point?.lat, point?.long];
  return (
    <Box marginTop="m" gap="s">
      <PressField
        label={field.label}
        value={point && names.join(", ")}
        placeholder={field.label}
        message={message && EMPTY}
        arrow="chevron-right"
        onPress={() => {
          onBlur();
          navigate("map", { screen: "register" });
        }}
      />
      {!!error && <Button label="Coba Lagi" secondary onPress={refetch} />}
    </Box>
  );
}
