import { SharedReceipt } from "../../../components/window/SharedReceipt";
import { StudentInfoCard } from "../../students";
import { PaidBill } from "./PaidBill";
import type { BillLine, PaidBillList } from "./requests";

interface SharedBillsProps {
  show: boolean;
  student: PaidBillList;
  lines: BillLine[];
  /** Called when the user has shared the picture, or has cancelled that. */
  onEnd: () => void;
  /** Called when the receipt has disappeared from the screen. */
  onHidden: () => void;
}

/** A receipt of the chosen bills, which the user shares as a picture. */
export const SharedBills = ({ student, lines, ...receipt }: SharedBillsProps) => (
  <SharedReceipt title="Riwayat Pembayaran Tagihan" {...receipt}>
    <StudentInfoCard
      variant="primary"
      name={student.student_name}
      nis={student.student_no}
      school={student.school_name}
    />
    {lines.map((line) => (
      <PaidBill key={line.id} line={line} chosen />
    ))}
  </SharedReceipt>
);
