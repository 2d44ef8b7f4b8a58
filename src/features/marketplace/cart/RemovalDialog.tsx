import { Button } from "../../../components/look/Button";
import { ButtonRow } from "../../../components/look/ButtonRow";
import { Picture } from "../../../components/look/Picture";
import { Box, Text } from "../../../core/theme";
import type { SheetProps } from "../RowSheet";
import type { CartLine } from "../records";
import { Dialog } from "./Dialog";
import { removeLine } from "./store";

/** Asks before a product is deleted from the cart. */
export const RemovalDialog = ({ line, ...sheet }: SheetProps & { line?: CartLine }) => (
  <Dialog title="Anda yakin ingin Menghapus ?" {...sheet}>
    <Text variant="body_2" textAlign="center">
      Barang ini akan dihapus dari keranjang Anda.
    </Text>
    <Box alignItems="center" gap="s">
      <Picture source={line?.thumbnail} label="" style={{ width: 96, height: 96, borderRadius: 8 }} />
      <Text variant="bold" textAlign="center">
        {line?.name}
      </Text>
    </Box>
    <ButtonRow narrow>
      <Button label="Batal" secondary onPress={sheet.onDismiss} />
      <Button
        label="Hapus"
        bgColor="danger"
        onPress={() => {
          sheet.onDismiss();
          if (line) removeLine(line);
        }}
      />
    </ButtonRow>
  </Dialog>
);
