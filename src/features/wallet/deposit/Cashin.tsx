import { useState } from "react";
import { LineField } from "../../../components/form/LineField";
import { Button } from "../../../components/look/Button";
import { Icons } from "../../../components/look/Icons";
import { Container } from "../../../components/page/Container";
import type { ScreenProps } from "../../../components/page/routes";
import { ScrollView } from "../../../components/page/ScrollView";
import { showAlert, showFailure } from "../../../core/messages";
import { navigate } from "../../../core/navigation";
import { Box } from "../../../core/theme";
import type { CashinInvoice, PaymentChannel } from "../records";
import { VisitOffice } from "../VisitOffice";
import { AlfamartSheet } from "./AlfamartSheet";
import { DepositForm } from "./DepositForm";
import { OvoNotice } from "./OvoNotice";
import { QrInvoice } from "./QrInvoice";
import { VaInvoice } from "./VaInvoice";

interface CashinParams {
  /** The chosen channel, with its kind and the path of its deposits. */
  method: PaymentChannel;
}

const paidByQr = ["qris", "gopay", "shopeepay"];
const withPage = ["dana", "linkaja"];

/** Whether the reply holds what the channel's view needs. */
const isPayable = ({ value }: PaymentChannel, { checkout_url, qris_payload, qr_string }: CashinInvoice) =>
  withPage.includes(value) ? !!checkout_url : !paidByQr.includes(value) || !!(qris_payload || qr_string);

/** Asks for a deposit through the chosen channel, and shows how to pay it. */
export default function Cashin({ route, navigation }: ScreenProps<CashinParams>) {
  const { method } = route.params;
  const [invoice, setInvoice] = useState<CashinInvoice>();

  const take = (reply: CashinInvoice, amount: number) => {
    if (!isPayable(method, reply))
      return showFailure("Pembayaran tidak dapat dibuat. Silahkan pilih sumber dana lain.");
    setInvoice({ ...reply, paid: reply.paid ?? amount });
    // Who has left meanwhile isn't called back.
    if (!navigation.isFocused()) return;
    if (withPage.includes(method.value)) navigate("Pembayaran E-Wallet", { url: reply.checkout_url });
    if (method.value === "alfamart")
      showAlert({
        alertType: "custom",
        customAlert: <AlfamartSheet invoice={reply} />,
        animationIn: "slideInUp",
        animationOut: "slideOutDown",
      });
  };

  const content = () => {
    if (!method.value) return null;
    // Cash without a path for its deposits can only be taken to an office, too.
    if (method.value === "zamrudin" || !method.link)
      return <VisitOffice title="Lanjutkan Setor Tabungan" name={method.name} />;
    if (invoice && method.value === "ovo") return <OvoNotice />;
    if (invoice && paidByQr.includes(method.value)) return <QrInvoice method={method} invoice={invoice} />;
    if (invoice && method.type === "va")
      return <VaInvoice invoice={invoice} onClose={() => navigation.popTo("home")} />;
    return <DepositForm method={method} onInvoice={take} />;
  };

  return (
    <Container>
      <ScrollView contentContainerStyle={{ padding: 16, paddingTop: 0 }}>
        <LineField
          label="Sumber Dana"
          value={method.name}
          onPress={() => navigate("Sumber Dana")}
          icon={<Icons.Feather name="chevron-right" size={20} color="silver" />}
        />
        {content()}
        {["bank", "va"].includes(method.type ?? "") && (
          <Box marginTop="m">
            <Button
              label="Petunjuk Pengisian"
              bgColor="white"
              textColor="primary"
              bordered
              borderColor="primary"
              onPress={() => navigate("CaraCashin")}
            />
          </Box>
        )}
      </ScrollView>
    </Container>
  );
}
