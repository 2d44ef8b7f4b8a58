import type { ReactNode } from "react";
import { PlaceholderImages } from "../../../assets/placeholders";
import { Rows } from "../../../components/list/Rows";
import { Picture } from "../../../components/look/Picture";
import { TextPlaceholder } from "../../../components/look/TextPlaceholder";
import { Container } from "../../../components/page/Container";
import { Failed } from "../../../components/page/Failed";
import { ScrollView } from "../../../components/page/ScrollView";
import { useList } from "../../../core/queries";
import type { Call } from "../../../core/request";
import { formatDate } from "../../../helpers/dates";
import { toMoney } from "../../../helpers/money";
import { invoiceTotal } from "../quote";
import { MoneyCard } from "../receipt/MoneyCard";
import type { CashinInvoice } from "../records";

interface InvoiceListProps {
  call: Call<CashinInvoice[]>;
  logo: (invoice: CashinInvoice) => ReactNode;
  date: { label: string; of: (invoice: CashinInvoice) => string | undefined };
}

/** A list of deposits that wait for the user's payment, or for the staff to verify them. */
export function InvoiceList({ call, logo, date }: InvoiceListProps) {
  const { data, error, isFetching, refetch } = useList({ ...call, showError: false });
  return (
    <Container>
      <ScrollView contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 16 }}>
        <Rows of={data} keyOf={({ int_code }) => String(int_code)}>
          {(invoice) => {
            const total = invoiceTotal(invoice);
            return (
              <MoneyCard
                code={invoice.int_code}
                lines={[
                  { text: invoice.channel_account, left: logo(invoice), copy: { label: "No rekening" } },
                  { label: "Total", text: toMoney(total), large: true, copy: { value: total, label: "Harga" } },
                  { label: date.label, text: formatDate(date.of(invoice)) },
                ]}
              />
            );
          }}
        </Rows>
        {!data?.length &&
          (error && !isFetching ? (
            <Failed onRetry={refetch} error={error} />
          ) : (
            <>
              <Picture
                source={PlaceholderImages.no_message}
                label=""
                fit="contain"
                style={{ width: "100%", height: 240 }}
              />
              <TextPlaceholder text="Silahkan setor dulu ya." />
            </>
          ))}
      </ScrollView>
    </Container>
  );
}
