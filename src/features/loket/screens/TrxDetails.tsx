import { Divider } from "../../../components/look/Divider";
import { Icons } from "../../../components/look/Icons";
import { MainButton } from "../../../components/look/MainButton";
import { Failed } from "../../../components/page/Failed";
import type { ScreenProps } from "../../../components/page/routes";
import { navigate } from "../../../core/navigation";
import { refresh, useQuery } from "../../../core/queries";
import { inkFor } from "../../../core/theme";
import { formatRp, toMoney } from "../../../helpers/money";
import { withDashes } from "../../../helpers/text";
import { getTransactionStatus, type LoketTransaction, loketTransaction, Receipt } from "../../wallet";
import { providerOf } from "../topups";

/** Opens the counter to buy the same again. The keys are letters in a transaction's code that tell what was bought. */
const again: Record<string, (sold: LoketTransaction) => void> = {
  PLS: ({ destination_no }) => navigate("Pulsa HP", { phone: destination_no }),
  PLN: ({ destination_no }) => navigate("Listrik", { dest: destination_no }),
  VCR: ({ destination_no, product_code }) =>
    navigate("E-Wallet", { service: providerOf(product_code), dest: destination_no }),
};

const rowsOf = (sold: LoketTransaction) => [
  { label: "Harga (Hanya ditampilkan di Admin)", value: formatRp(sold.selling_price), plain: true, unshared: true },
  { label: "Biaya Aplikasi", value: formatRp(sold.platform_fee), plain: true },
  { label: "Biaya Admin", value: formatRp(sold.partner_fee), plain: true },
  { label: "Kode Transaksi", value: sold.trx_code },
  { label: "SN", value: sold.ref_code },
  { label: "Nama Tujuan", value: sold.destination_holder },
  { label: "Nomor Tujuan", value: sold.destination_no },
  { label: "Nomor Meter", value: sold.destination_meter },
  { label: "Kode Token", value: sold.token_code },
];

type Params = { item: LoketTransaction; trx_code?: undefined } | { trx_code: string; item?: undefined };

/** The receipt of a purchase or a payment. */
export default function TrxDetails({ route }: ScreenProps<Params>) {
  const code = route.params.trx_code ?? route.params.item?.trx_code ?? "";
  const { data: sold, error, isLoading, isFetching, refetch } = useQuery(loketTransaction(code));
  if (!sold && !isLoading) return <Failed onRetry={refetch} error={error} />;

  const status = getTransactionStatus(sold?.status_level, sold?.status_provider);
  const [, buyAgain] = Object.entries(again).find(([mark]) => code.includes(mark)) ?? [];
  return (
    <Receipt
      isLoading={!sold}
      title={sold?.remarks}
      amount={toMoney(sold?.selling_price)}
      color="green"
      created_on={sold?.created_on}
      rows={sold ? rowsOf(sold) : []}
      status={status}
      action={
        status.remark === "Dalam Proses" && (
          <MainButton
            label="Perbarui Status"
            loading={isFetching}
            onPress={() => refresh("trx_list_item")}
            style={{ marginTop: 16 }}
          />
        )
      }
      topic={withDashes`transaksi saya ${sold?.trx_code}_${sold?.product_code}_${sold?.created_on}`}
      reportLabel="Lapor"
      footer={
        sold &&
        buyAgain && (
          <MainButton
            label="Beli Lagi"
            icon={<Icons.Ionicons name="refresh" size={20} color={inkFor("primary")} />}
            onPress={() => buyAgain(sold)}
          />
        )
      }
    >
      <Divider color="green" marginBottom="m" />
    </Receipt>
  );
}
