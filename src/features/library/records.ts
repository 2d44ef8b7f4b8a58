export interface LibraryBook {
  id: number;
  title: string;
}

export interface BookDetails extends LibraryBook {
  author_name?: string;
  isbn?: string;
  issn?: string;
  calling_no?: string;
  /** The copies. */
  archives?: { archive_no: string }[];
}

/** A book that somebody has borrowed. */
export interface LibraryLoan {
  id: number;
  book_title?: string;
  book_author?: string;
  book_isbn?: string;
  book_issn?: string;
  /** Of the copy. */
  archive_no?: string;
  by_name?: string;
  /** Which kind of borrower, and by which card. */
  by?: string;
  by_membership?: string;
  /** The card's number; a pupil's own number stands for it when it is empty. */
  by_no?: string | null;
  by_nis?: string | null;
  /** The first day, and the one on which the book is due. */
  from: string;
  to?: string | null;
}
