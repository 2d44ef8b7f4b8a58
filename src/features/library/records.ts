export interface LibraryBook {
  id: number;
  title: string;
}

export interface BookDetails extends LibraryBook {
  author_name?: string;
  isbn?: string;
  issn?: string;
  calling_no?: string;
  /** The book's copies, each with a number of its own. */
  archives?: { archive_no: string }[];
}

/** A book that somebody has borrowed. */
export interface LibraryLoan {
  id: number;
  book_title?: string;
  book_author?: string;
  book_isbn?: string;
  book_issn?: string;
  /** The number of the copy. */
  archive_no?: string;
  by_name?: string;
  /** The kind of borrower, and the kind of card: the values stand in `cards.ts`. */
  by?: string;
  by_membership?: string;
  /** The number of the card. If empty, `by_nis` is shown, the number that the school has given a pupil. */
  by_no?: string | null;
  by_nis?: string | null;
  /** The day on which the loan begins, and the day on which the book is due. */
  from: string;
  to?: string | null;
}
