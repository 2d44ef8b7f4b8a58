import { SharedReceipt } from "../../../components/window/SharedReceipt";
import { StudentInfoCard } from "../../students";
import { PaidBill } from "./PaidBill";
import type { BillLine, PaidBillList } from "./requests";

interface SharedBillsProps {
  show: boolean;
  student: PaidBillList;
  lines: BillLine[];
  /** The picture was shared, or not. */
  onEnd: () => void;
  /** Nobody sees it any more. */
  onHidden: () => void;
}

/** What was paid for a student, to be shown to others. */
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
