import { useState } from "react";
import { Button } from "../../../components/look/Button";
import type { SheetProps } from "../RowSheet";
import { Dialog } from "./Dialog";

const methods = ["Pickup", "Kurir Toko", "Ekspedisi"] as const;
/** How an order gets to its buyer; empty while nothing is chosen. */
export type DeliveryMethod = (typeof methods)[number] | "";

/** Keeps the choice for its next opening. */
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
        textColor="white"
        onPress={() => {
          sheet.onDismiss();
          onChoose(chosen);
        }}
      />
    </Dialog>
  );
}
