import { useState } from "react";
import { Icons } from "../../../components/look/Icons";
import { MenuItem } from "../../../components/look/MenuItem";
import { Picture } from "../../../components/look/Picture";
import { Row } from "../../../components/look/Row";
import { Box, inkFor, inks } from "../../../core/theme";
import { RowSheet } from "../RowSheet";
import type { SubCategory } from "../records";

interface CategoryTilesProps<Item> {
  items: Item[];
  columns: 3 | 4;
  rows?: number;
  onOpen: (item: Item) => void;
}

const Icon = ({ icon }: SubCategory) => (
  <Picture source={icon} label="" style={{ width: 36, height: 36, borderRadius: 18 }} />
);

/** The first categories as tiles. Where there are more, the last tile opens a sheet with all of them. */
export function CategoryTiles<Item extends SubCategory>({
  items,
  columns,
  rows = 1,
  onOpen,
}: CategoryTilesProps<Item>) {
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);
  const room = columns * rows - 1;
  const tile = { width: columns === 3 ? "33.3%" : "25%", marginVertical: "s" } as const;
  return (
    <Box flexDirection="row" flexWrap="wrap" paddingHorizontal="m">
      {items.slice(0, room).map((item) => (
        <MenuItem
          key={item.id}
          title={item.name}
          icon={<Icon {...item} />}
          color="white"
          containerStyle={tile}
          onPress={() => onOpen(item)}
        />
      ))}
      {items.length > room && (
        <MenuItem
          title="Lainnya"
          icon={<Icons.Ionicons name="grid" size={20} color={inkFor("primary")} />}
          containerStyle={tile}
          onPress={() => setOpen(true)}
        />
      )}
      <RowSheet isVisible={open} onDismiss={close}>
        {items.map((item) => (
          <Row
            key={item.id}
            left={<Icon {...item} />}
            title={item.name}
            titleVariant="bold"
            right={<Icons.Feather name="chevron-right" size={20} color={inks.greyText} />}
            onPress={() => {
              close();
              onOpen(item);
            }}
          />
        ))}
      </RowSheet>
    </Box>
  );
}
