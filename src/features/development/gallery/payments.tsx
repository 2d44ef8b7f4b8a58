import { type ComponentProps, useState } from "react";
import { ScrollView } from "react-native";
import { LineField } from "../../../components/form/LineField";
import { MainButton } from "../../../components/look/MainButton";
import type { ScreenProps } from "../../../components/page/routes";
import { showToast } from "../../../core/messages";
import { push } from "../../../core/navigation";
import { Box, Text } from "../../../core/theme";
import { wait } from "../../../helpers/dates";
import { BillWithSummary, PaymentModal, showInputPin } from "../../wallet";

type SheetProps = ComponentProps<typeof PaymentModal>;

const bill: SheetProps["data"] = {
  title: "Farhan Wijaya",
  sub_total: "150000.00",
  admin_fee: 2500,
  other_fee: [{ title: "Biaya Bank", value: 4000 }],
  total: 156_500,
  items: [
    { id: 1, name: "Syahriah", description: "Desember", price: 100_000 },
    { id: 2, name: "Katering", price: "50000" },
  ],
};

const sheets: Record<string, Partial<SheetProps>> = {
  "Every method": {},
  "Savings only": { methodAvailable: ["tabungan"] },
  "More than there is": { data: { ...bill, total: 4_900_000 } },
  "Virtual account, QRIS, e-wallet": { methodAvailable: ["bank_va", "qris", "ewallet"] },
  "Admission: banks": { methodAvailable: ["banks_va"], banksChannel: "ppdb" },
};

const choices = [
  { value: "a", label: "Prabayar" },
  { value: "b", label: "Pascabayar" },
];

/** The payment sheet and the PIN pad. Nothing is paid: both end as if the service had accepted the payment. */
export default function Payments({ route }: ScreenProps<{ pin?: string } | undefined>) {
  const [open, setOpen] = useState<string>();
  const [sheetProps, setSheetProps] = useState<Partial<SheetProps>>({});
  const [amount, setAmount] = useState("25000");
  const [pin, setPin] = useState("");
  const [kind, setKind] = useState("a");
  return (
    <ScrollView style={{ backgroundColor: "white" }} contentContainerStyle={{ padding: 16, gap: 12 }}>
      <Text variant="title_2">Payment sheet</Text>
      {Object.entries(sheets).map(([label, props]) => (
        <MainButton
          key={label}
          label={label}
          onPress={() => {
            setSheetProps(props);
            setOpen(label);
          }}
        />
      ))}
      <PaymentModal
        data={bill}
        {...sheetProps}
        isVisible={!!open}
        onDissmiss={() => setOpen(undefined)}
        onSubmit={async ({ name, callback }) => {
          await wait(1000);
          callback.onSettled({ end: "done" });
          setOpen(undefined);
          showToast(`Dibayar dengan ${name}`);
        }}
      />
      <Text variant="title_2">Bill and PIN</Text>
      <BillWithSummary data={bill} paymentMethod="Tabungan" />
      <MainButton
        label="Ask for the PIN"
        onPress={() =>
          showInputPin(async (_, { onSettled }) => {
            await wait(1000);
            onSettled({ end: "done" });
          })
        }
      />
      <MainButton label="Payment screen" onPress={() => push("payment")} />
      {route.params?.pin && <Text>{`PIN: ${route.params.pin}`}</Text>}
      <MainButton label="PIN screen" onPress={() => push("pin", { screen: "development_payments" })} />
      <Box>
        <Text variant="title_2">Underlined fields</Text>
        <LineField label="Nominal" dotted number value={amount} setValue={setAmount} />
        <LineField label="PIN" secure number max={6} value={pin} setValue={setPin} />
        <LineField label="Tujuan" placeholder="Pilih tujuan" onPress={() => {}} />
        <LineField label="Catatan" numOfLines={3} max={20} />
        <LineField label="Jenis" options={choices} value={kind} setValue={setKind} />
      </Box>
    </ScrollView>
  );
}
