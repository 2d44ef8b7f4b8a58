import { useState } from "react";
import { Button } from "../../../components/look/Button";
import type { SheetProps } from "../RowSheet";
import { Dialog } from "./Dialog";

const methods = ["Pickup", "Kurir Toko", "Ekspedisi"] as const;
/** How the buyer gets the order. Empty while the user has chosen nothing. */
export type DeliveryMethod = (typeof methods)[number] | "";

/** Asks how the buyer wants to get the order. The last choice is still there when the dialog opens again. */
export function MethodDialog({ onChoose, ...sheet }: SheetProps & { onChoose: (method: DeliveryMethod) => void }) {
  const [chosen, setChosen] = useState<DeliveryMethod>("");
  return (
    <Dialog title="Pilih Metode Pengiriman" {...sheet}>
      {methods.map((method) => (
        <Button
          key={method}
          label={method}
          bordered
          borderColor="green"
          checked={method === chosen}
          bgColor={method === chosen ? "green" : "white"}
          textColor={method === chosen ? "white" : "green"}
          onPress={() => setChosen(method === chosen ? "" : method)}
        />
      ))}
      <Button label="Kembali" secondary textColor="danger" onPress={sheet.onDismiss} />
      <Button
        label="Lanjutkan"
        bgColor="green"
        onPress={() => {
          sheet.onDismiss();
          onChoose(chosen);
        }}
      />
    </Dialog>
  );
}
