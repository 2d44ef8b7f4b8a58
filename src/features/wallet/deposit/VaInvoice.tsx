import { MainButton } from "../../../components/look/MainButton";
import { Box } from "../../../core/theme";
import { formatDate } from "../../../helpers/dates";
import { toMoney } from "../../../helpers/money";
import { invoiceTotal } from "../quote";
import { MoneyCard } from "../receipt/MoneyCard";
import type { CashinInvoice } from "../records";

interface VaInvoiceProps {
  invoice: CashinInvoice;
  onClose: () => void;
}

/** Says how much the user has to pay to which virtual account, and until when. */
export function VaInvoice({ invoice, onClose }: VaInvoiceProps) {
  const total = invoiceTotal(invoice);
  return (
    <Box marginTop="m" gap="m">
      <MoneyCard
        code={invoice.int_code}
        lines={[
          { text: toMoney(total), large: true, copy: { value: total, label: "Harga" } },
          { label: "Bayar sebelum", text: `${formatDate(invoice.expired_on)} WIB` },
          { label: "No. VA", text: invoice.channel_account, large: true, copy: { label: "Nomor rekening" } },
        ]}
      />
      <MainButton label="Kembali" onPress={onClose} />
    </Box>
  );
}
