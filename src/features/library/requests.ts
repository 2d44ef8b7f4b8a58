import type { Listed } from "../../core/reads";
import type { PageData } from "../../core/records";
import { type Call, path } from "../../core/request";
import type { BookDetails, LibraryBook, LibraryLoan } from "./records";

const library = { endpoint: "endpointLibrary" } as const;

/** The loans that begin on this day, which is written "YYYY-MM-DD". */
export const loanList = (from: string): Call<PageData<LibraryLoan>> => ({
  ...library,
  name: "borrowing_list",
  url: path`borrowedBooks/list?from=${from}`,
});

export const bookList = (search: string): Call<Listed<LibraryBook>> => ({
  ...library,
  name: "book_list",
  url: path`books?pagination=false&search=${search}`,
});

export const bookDetails = (id = ""): Call<BookDetails> => ({
  ...library,
  name: "book_details",
  url: path`books/details?id=${id}`,
});

export const borrow = (): Call<LibraryLoan> => ({
  ...library,
  name: "borrow",
  method: "post",
  url: "borrowedBooks/borrow",
});
