import { BankBadge } from "../../BankBadge";
import { InvoiceList } from "../InvoiceList";
import { unverifiedReports } from "../requests";

/** Reported transfers that nobody has verified yet. */
export default function UnverifiedList() {
  return (
    <InvoiceList
      call={unverifiedReports()}
      logo={() => <BankBadge name="BCA" />}
      date={{ label: "Disetorkan pada", of: ({ created_on }) => created_on }}
    />
  );
}
