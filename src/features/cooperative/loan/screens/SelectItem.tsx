import { useState } from "react";
import { ImageSelecter } from "../../../../components/capture/ImageSelecter";
import { RNTextInput } from "../../../../components/form/RNTextInput";
import { MainButton } from "../../../../components/look/MainButton";
import { FormPage } from "../../../../components/page/FormPage";
import type { ScreenProps } from "../../../../components/page/routes";
import { showToast } from "../../../../core/messages";
import { Text } from "../../../../core/theme";
import { formatRp, rupiah } from "../../../../helpers/money";
import { useMember } from "../../useMember";
import { AkadSelecter } from "../AkadSelecter";
import { CategorySelecter } from "../CategorySelecter";
import type { LoanMerchant, ProductCategory } from "../records";
import { rateOf } from "../rules";
import { StoreItem } from "../StoreItem";
import { TenorSelecter } from "../TenorSelecter";
import { useTenor } from "../useTenor";

const MOST_DIGITS = 8;

/** Asks what the member wants to buy on credit, and for how many months. */
export default function SelectItem({ route, navigation }: ScreenProps<{ merchant: LoanMerchant }>) {
  const { merchant } = route.params;
  const { member } = useMember();
  const { akad, tenor, akadProps, tenorProps } = useTenor();
  const [category, setCategory] = useState<ProductCategory>();
  const [images, setImages] = useState<string[]>([]);
  const [typed, setTyped] = useState({ reason: "", link: "", amount: "", description: "" });
  const change = (name: keyof typeof typed) => (text: string) => setTyped((before) => ({ ...before, [name]: text }));
  const online = merchant.type === "online";
  const left = rupiah(member?.credit_line) - rupiah(member?.credit_usage);

  const next = () => {
    const { reason, link, amount, description } = typed;
    const [img] = images;
    if (!akad) return showToast("Pilih akad pinjaman terlebih dahulu.");
    if (!category || (online && !link) || !img || !amount || !description) return showToast("Isi detail produk.");
    if (rupiah(amount) > left) return showToast("Harga barang melebihi jumlah saldo kredit anda");
    const { id: lvl1, name: lvl1_name, icon } = category;
    const levels = { lvl1, lvl1_name, lvl2: null, lvl2_name: null, lvl3: null, lvl3_name: null, icon };
    const product = { link: online ? link : "", description, img, category: levels };
    navigation.navigate("credit_confirmation", { merchant, product, tenure: rateOf(akad, tenor), amount, reason });
  };
  return (
    <FormPage>
      <StoreItem data={merchant} />
      <AkadSelecter {...akadProps} />
      <RNTextInput
        label="Tujuan pinjaman"
        titleStyle={{ textTransform: "none" }}
        placeholder="Ceritakan mengapa anda ingin memulai pinjaman ini."
        numberOfLines={4}
        value={typed.reason}
        onChangeText={change("reason")}
      />
      <Text variant="title_2">Detail Produk</Text>
      <CategorySelecter selected={category} setSelected={setCategory} />
      {online && (
        <RNTextInput label="Link" placeholder="Masukkan link produk" value={typed.link} onChangeText={change("link")} />
      )}
      <ImageSelecter placeholder="Foto" maxImages={1} selectedImages={images} setSelectedImages={setImages} />
      <RNTextInput
        label="Harga"
        placeholder="Masukkan harga produk"
        hint={`Maximal harga barang adalah ${member ? formatRp(left) : "-"}`}
        number
        dotted
        value={typed.amount}
        onChangeText={(text) => text.length <= MOST_DIGITS && change("amount")(text)}
      />
      <RNTextInput
        label="Deskripsi"
        placeholder="Nama, warna, tipe, dll"
        numberOfLines={4}
        value={typed.description}
        onChangeText={change("description")}
      />
      <TenorSelecter {...tenorProps} />
      <MainButton label="Lanjutkan" onPress={next} />
    </FormPage>
  );
}
