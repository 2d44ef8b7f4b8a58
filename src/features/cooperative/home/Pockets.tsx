import { Images } from "../../../assets/illustrations/cooperative";
import { Icons } from "../../../components/look/Icons";
import { Box, Text } from "../../../core/theme";
import { toMoney } from "../../../helpers/money";
import type { SavingPocket } from "../pockets";
import { usePockets } from "../savings/usePockets";
import { Strip, StripTile } from "./Strip";

interface PocketsProps {
  selected: number;
  onAll: () => void;
  onAdd: () => void;
  onOpen: (pocket: SavingPocket & ReturnType<typeof usePockets>["aside"]) => void;
}

/** The member's pockets, which are savings for a purpose. */
export function Pockets({ selected, onAll, onAdd, onOpen }: PocketsProps) {
  const { read, aside } = usePockets(selected);
  return (
    <Strip
      title="Simpanan Berencana"
      onAll={onAll}
      read={read}
      renderItem={(pocket, index) => (
        // Two pockets may have the same name.
        <StripTile key={`${index}`} onPress={() => onOpen({ ...pocket, ...aside })}>
          <Images.jangka_panjang color="seagreen" style={{ flexShrink: 0 }} />
          <Box flexShrink={1}>
            <Text variant="body_2" numberOfLines={1}>
              {pocket.name}
            </Text>
            <Text variant="bold">{toMoney(pocket.value)}</Text>
          </Box>
          <Icons.Feather name="chevron-right" size={16} color="gray" />
        </StripTile>
      )}
      end={
        <StripTile label="Buat Simpanan" onPress={onAdd}>
          <Icons.Feather name="plus" size={24} color="gray" />
        </StripTile>
      }
    />
  );
}
