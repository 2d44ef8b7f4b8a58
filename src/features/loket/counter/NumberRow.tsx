import type { BlurEvent } from "react-native";
import { LineField } from "../../../components/form/LineField";
import { Icons } from "../../../components/look/Icons";
import { Tap } from "../../../components/look/Tap";
import { navigate } from "../../../core/navigation";
import { Box, useTheme } from "../../../core/theme";
import type { ServiceName } from "../services";

interface NumberRowProps {
  label: string;
  placeholder?: string;
  value: string;
  onChange: (number: string) => void;
  /** The user has finished typing. */
  onDone?: () => void;
  /** Where a number from the contacts is brought back to. */
  screen: ServiceName;
}

/** The number for which something is paid: typed, or taken from the contacts. */
export function NumberRow({ value, onChange, onDone, screen, ...field }: NumberRowProps) {
  const { colors } = useTheme();
  const clear = (
    <Tap label="Kosongkan nomor" onPress={() => onChange("")} hitSlop={12}>
      <Icons.Feather name="x-circle" size={20} color={colors.greyText} />
    </Tap>
  );
  // A browser names the button that takes the focus away, such as the one that empties the field.
  const leave = ({ nativeEvent }: BlurEvent) =>
    ("relatedTarget" in nativeEvent && nativeEvent.relatedTarget) || onDone?.();
  return (
    <Box flexDirection="row" alignItems="flex-end" gap="m" paddingHorizontal="m">
      <Box flex={1}>
        <LineField
          {...field}
          number
          value={value}
          setValue={onChange}
          icon={value ? clear : undefined}
          onBlur={leave}
        />
      </Box>
      <Tap label="Pilih dari kontak" onPress={() => navigate("Kontak", { screen })} style={{ padding: 12 }}>
        <Icons.AntDesign name="contacts" size={24} color={colors.green} />
      </Tap>
    </Box>
  );
}
