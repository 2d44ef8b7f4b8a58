import { BankBadge } from "../../BankBadge";
import { InvoiceList } from "../InvoiceList";
import { unverifiedReports } from "../requests";

/** The reported transfers that the staff haven't verified yet. */
export default function UnverifiedList() {
  return (
    <InvoiceList
      call={unverifiedReports()}
      logo={() => <BankBadge name="BCA" />}
      date={{ label: "Disetorkan pada", of: ({ created_on }) => created_on }}
    />
  );
}
