import { useState } from "react";
import { LineField } from "../../../../components/form/LineField";
import { RadioButton } from "../../../../components/form/RadioButton";
import { MainButton } from "../../../../components/look/MainButton";
import { FormPage } from "../../../../components/page/FormPage";
import type { ScreenProps } from "../../../../components/page/routes";
import { goBack } from "../../../../core/navigation";
import { Text } from "../../../../core/theme";
import { useMember } from "../../useMember";
import type { LoanRecord } from "../records";
import { setDelivery } from "../requests";
import { sendWithPin } from "../sendWithPin";

const nobody = { receiver_name: "", receiver_phone: "", address: "", zipcode: "" };

const fields = [
  ["receiver_name", "Nama Penerima"],
  ["receiver_phone", "Nomor Penerima"],
  ["address", "Alamat"],
  ["zipcode", "Kode POS"],
] as const;

/** How goods that were bought on credit reach the member. */
export default function AddAddress({ route }: ScreenProps<{ data: LoanRecord }>) {
  const { trx_code } = route.params.data;
  const { member } = useMember();
  const [selfpickup, setPickup] = useState(false);
  const [typed, setTyped] = useState<typeof nobody>();
  const own = {
    receiver_name: member?.name ?? "",
    receiver_phone: member?.phone ?? "",
    address: member?.address ?? "",
  };
  // Until something is typed the member's own record stands there, however late it comes.
  const receiver = typed ?? { ...nobody, ...own };

  const choose = (pickup: boolean) => {
    if (pickup === selfpickup) return;
    setPickup(pickup);
    setTyped(nobody);
  };
  const save = () =>
    sendWithPin((pin) => setDelivery({ trx_code, selfpickup, ...receiver }, pin), {
      name: "Metode Pengiriman",
      success: "Data berhasil disimpan.",
      leave: goBack,
    });
  return (
    <FormPage>
      <Text variant="bold">Metode Pengiriman</Text>
      <RadioButton title="Kurir/Ekspedisi" flex={0} active={!selfpickup} onPress={() => choose(false)} />
      <RadioButton title="Ambil Sendiri" flex={0} active={selfpickup} onPress={() => choose(true)} />
      {!selfpickup &&
        fields.map(([name, label]) => (
          <LineField
            key={name}
            label={label}
            value={receiver[name]}
            setValue={(text) => setTyped({ ...receiver, [name]: text })}
          />
        ))}
      <MainButton label="Simpan" onPress={save} />
    </FormPage>
  );
}
