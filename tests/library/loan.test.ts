import { type LoanValues, loanBody } from "../../src/features/library/loan";

const book = { id: 1, title: "Bulughul Maram", author_name: "Ibnu Hajar", isbn: "978", issn: "", calling_no: "2X1.1" };
const hafidz = { id: 63, name: "Hafidz Hakim", nis: "20260063" };

const cases: [why: string, values: LoanValues, found: typeof hafidz | undefined, borrower: object][] = [
  [
    "a pupil is the one who was looked up, whatever was typed for another card",
    { by_membership: "studentcard", by_name: "Budi", by_no: "7" },
    hafidz,
    { by: "student", by_membership: "studentcard", by_name: "Hafidz Hakim", student_id: 63 },
  ],
  [
    "with another card the pupil stays while no name is typed",
    { by_membership: "membercard", by_name: " ", by_no: "7" },
    hafidz,
    { by: "public", by_membership: "membercard", by_name: "Hafidz Hakim", by_no: "7", student_id: 63 },
  ],
  [
    "an employee's loan isn't put down to a child",
    { by_membership: "employeecard", by_name: "Budi" },
    hafidz,
    { by: "employee", by_membership: "employeecard", by_name: "Budi" },
  ],
  ["nothing is made up", { by_name: "", by_no: "" }, undefined, { by: "public" }],
];

test.each(cases)("%s", (_, values, found, borrower) => {
  const { from, to, archive_no, ...sent } = JSON.parse(JSON.stringify(loanBody(values, book, found)));
  expect(sent).toEqual({
    ...{ book_id: 1, book_title: "Bulughul Maram", book_author: "Ibnu Hajar", book_isbn: "978", book_issn: "" },
    calling_no: "2X1.1",
    ...borrower,
  });
});
