import { Picture } from "../../../components/look/Picture";
import { unpaidDeposits } from "../requests";
import { InvoiceList } from "./InvoiceList";

/** Deposits by virtual account that the user hasn't paid yet. */
export default function UnpaidList() {
  return (
    <InvoiceList
      call={unpaidDeposits()}
      logo={({ channel_bank_logo }) => (
        <Picture source={channel_bank_logo} label="" fit="contain" style={{ width: 56, height: 36 }} />
      )}
      date={{ label: "Bayar sebelum", of: ({ expired_on }) => expired_on }}
    />
  );
}
