import type { ScreenProps } from "../../../components/page/routes";
import { PembayaranVA } from "../PembayaranVA";
import type { CartChannel, CartEntry } from "../records";

interface Params {
  data: CartEntry;
  selectedBank: CartChannel & { value: string };
}

/** The virtual account of the chosen bank. */
export default function DetailPembayaranVA({ route }: ScreenProps<Params>) {
  const { data, selectedBank } = route.params;
  return (
    <PembayaranVA
      expired_on={selectedBank.expired_on ?? ""}
      bankLogo={selectedBank.bank_logo}
      bankName={selectedBank.bank}
      accountNumber={selectedBank.account_number ?? ""}
      bankValue={selectedBank.value}
      summary={data}
    />
  );
}
