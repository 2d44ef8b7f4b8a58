import { Icons } from "../../../components/look/Icons";
import { Box } from "../../../core/theme";
import { AmountField } from "../AmountField";

interface SlotCounterProps {
  count: number;
  setCount: (change: (count: number) => number) => void;
}

/** The number of slots that the user buys. They type it, or change it by the buttons beside the field. */
export function SlotCounter({ count, setCount }: SlotCounterProps) {
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="center" gap="m">
      <Icons.Feather
        repeats
        name="minus-circle"
        size={36}
        label="Kurangi"
        onPress={() => setCount((now) => Math.max(0, now - 1))}
      />
      <Box width="40%">
        <AmountField
          accessibilityLabel="Jumlah Slot"
          limit={10}
          value={count}
          onChange={(typed) => setCount(() => typed)}
          style={{ textAlign: "center" }}
          // Without a margin the field stands in the middle of the buttons' height.
          containerStyle={{ marginBottom: undefined }}
        />
      </Box>
      <Icons.Feather repeats name="plus-circle" size={36} label="Tambah" onPress={() => setCount((now) => now + 1)} />
    </Box>
  );
}
