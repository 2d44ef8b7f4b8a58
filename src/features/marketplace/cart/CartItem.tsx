import { CheckBox } from "../../../components/form/CheckBox";
import { Icons } from "../../../components/look/Icons";
import { navigate } from "../../../core/navigation";
import { Box, inks } from "../../../core/theme";
import type { CartLine } from "../records";
import { Stepper } from "../Stepper";
import { OrderLine } from "./OrderLine";
import { addPieces } from "./store";

interface CartItemProps {
  data: CartLine;
  isChosen: boolean;
  onChoose: (isChosen: boolean) => void;
  /** Asks the user whether to remove the product from the cart. */
  onRemove: () => void;
}

/** A product in the cart. The user can choose it for the order, change the quantity and delete it. */
export const CartItem = ({ data, isChosen, onChoose, onRemove }: CartItemProps) => (
  <OrderLine
    data={data}
    onPress={() => navigate("DetItemPenjualan", { data })}
    aside={<CheckBox label={`Pilih ${data.name}`} value={isChosen} onPress={onChoose} />}
  >
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" marginTop="xs">
      <Icons.Feather name="trash-2" size={20} color={inks.danger} label={`Hapus ${data.name}`} onPress={onRemove} />
      <Stepper
        name={data.name}
        quantity={data.qty}
        onMinus={() => (data.qty > 1 ? addPieces(data, -1) : onRemove())}
        onPlus={() => addPieces(data, 1)}
      />
    </Box>
  </OrderLine>
);
