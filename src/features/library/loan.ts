import type { FoundStudent } from "../students";
import { isStudentCard, kindOf } from "./cards";
import type { BookDetails } from "./records";

/** The values of the form for a loan. A day that the user has chosen is a `Date`, the preset day is a text. */
export interface LoanValues {
  book_id?: string;
  archive_no?: string;
  from?: Date | string;
  to?: Date | string;
  by_membership?: string;
  by_name?: string;
  by_no?: string;
}

/** The loan as the service gets it. Fields without a value aren't sent. */
export function loanBody(values: LoanValues, book?: BookDetails, found?: FoundStudent) {
  // With a pupil's card the form hides these two fields, so what was typed into them before doesn't count.
  const { by_name = "", by_no } = isStudentCard(values.by_membership) ? {} : values;
  const typed = by_name.trim();
  // A typed name means that the borrower isn't the pupil who was looked up before.
  const student = typed ? undefined : found;
  return {
    book_id: book?.id,
    book_title: book?.title,
    book_author: book?.author_name,
    book_isbn: book?.isbn,
    book_issn: book?.issn,
    calling_no: book?.calling_no,
    archive_no: values.archive_no || undefined,
    from: values.from,
    to: values.to || undefined,
    by_membership: values.by_membership || undefined,
    by_name: typed || student?.name,
    by_no: by_no || undefined,
    student_id: student?.id,
    by: kindOf(values.by_membership),
  };
}

export type LoanBody = ReturnType<typeof loanBody>;
