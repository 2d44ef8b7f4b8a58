import { Icons } from "../../components/look/Icons";
import { Row } from "../../components/look/Row";
import { inks } from "../../core/theme";
import { formatDate } from "../../helpers/dates";
import type { LibraryLoan } from "./records";

/** Two lines that say when a loan begins, and when the book is due. */
export const periodOf = ({ from, to }: LibraryLoan) => [
  `Tanggal Pinjam: ${formatDate(from, true) || "-"}`,
  `Tenggat Pengembalian: ${formatDate(to, true) || "-"}`,
];

export const BorrowingItem = ({ loan, onPress }: { loan: LibraryLoan; onPress: () => void }) => (
  <Row
    title={`Buku: ${loan.book_title || "-"}`}
    titleVariant="bold"
    lines={[`Peminjam: ${loan.by_name || "-"}`, ...periodOf(loan)]}
    right={<Icons.Feather name="chevron-right" size={20} color={inks.text} />}
    onPress={onPress}
  />
);
