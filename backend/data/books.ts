import type { BookDetails, LibraryLoan } from "../../src/features/library/records";
import { dayOf } from "../../src/helpers/dates";

type Title = [title: string, author: string, copies: number];

const titles: Title[] = [
  ["Bulughul Maram", "Ibnu Hajar al-Asqalani", 3],
  ["Riyadhus Shalihin", "Imam an-Nawawi", 2],
  ["Laskar Pelangi", "Andrea Hirata", 2],
  ["Negeri 5 Menara", "Ahmad Fuadi", 1],
  ["Sejarah Peradaban Islam", "Badri Yatim", 1],
  ["Fisika untuk SMA Kelas X", "Marthen Kanginan", 4],
];

export const books: BookDetails[] = titles.map(([title, author_name, copies], index) => {
  const id = index + 1;
  return {
    ...{ id, title, author_name },
    isbn: `978-602-000-${id}0${id}-${id}`,
    issn: "",
    calling_no: `2X${id}.${id}`,
    archives: Array.from({ length: copies }, (_, copy) => ({ archive_no: `PB-${id}0${copy + 1}` })),
  };
});

const inDays = (days: number) => {
  const day = new Date();
  day.setDate(day.getDate() + days);
  return dayOf(day);
};

/** The books on loan when the services start: the only copy of a novel, since yesterday. */
export const bookLoans = (): LibraryLoan[] => {
  const novel = books.find(({ title }) => title === "Negeri 5 Menara");
  const borrower = { by: "employee", by_name: "Slamet Riyadi", by_membership: "employeecard", by_no: "11000208" };
  return [{ id: 1, ...lentOf(novel), ...borrower, archive_no: "PB-401", from: inDays(-1), to: inDays(6) }];
};

/** The fields that describe the book in a loan. */
export const lentOf = ({ title, author_name, isbn, issn }: Partial<BookDetails> = {}) => ({
  book_title: title,
  book_author: author_name,
  book_isbn: isbn,
  book_issn: issn,
});
