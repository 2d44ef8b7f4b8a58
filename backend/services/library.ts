/*
 * Lets users apply as librarians, and lets librarians search books and lend copies of them. The
 * routes for books and loans first call librarian, which turns away users without a librarian's
 * record. A new loan passes from the book to its free copies and then to the borrower, and is
 * stored in `db.bookLoans`. Whether a copy is free is worked out from those loans each time, so
 * there is no separate state to keep in step.
 */
import { type Context, Hono } from "hono";
import { dayOf } from "../../src/helpers/dates";
import { body, matches, ok, page, refuse } from "../answers";
import { applicationsOf, apply, placesAt, recordId } from "../applications";
import { books, lentOf } from "../data/books";
import { buildings } from "../data/staff";
import { signedIn } from "../session";
import { db } from "../state";

function librarian(c: Context) {
  const account = signedIn(c);
  return recordId(account.id, "librarian") ? account : refuse("Anda tidak terdaftar sebagai pustakawan.", 403);
}

const bookOf = (id: unknown) => books.find((book) => book.id === Number(id)) ?? refuse("Buku tidak ditemukan.", 404);

/** The copies of a book that are free from one day to another. A loan without an end counts as never returned. */
function freeCopies(book: (typeof books)[number], from: string, to: string) {
  // Both ends count as lent: a loan from the 1st to the 5th still blocks a request that begins on
  // the 5th. Dates are compared as text, and "9999" sorts after them.
  const isOut = (archive_no: string) =>
    db.bookLoans.some((loan) => loan.archive_no === archive_no && loan.from <= to && from <= (loan.to || "9999"));
  return (book.archives ?? []).map(({ archive_no }) => archive_no).filter((copy) => !isOut(copy));
}

/** The borrower whom a request names: pupils by their id, others by the name that the librarian has typed. */
function borrowerIn({ student_id, by, by_name, by_no, by_membership }: Record<string, unknown>) {
  const pupil = db.students.find(({ id }) => id === student_id);
  // An unknown pupil id is refused here, so that the loan does not silently fall back on the typed
  // name.
  if (student_id && !pupil) refuse("Santri tidak ditemukan.", 404);
  const name = String(pupil?.name ?? by_name ?? "").trim();
  if (!name) refuse("Nama peminjam wajib diisi.");
  return { by, by_membership, by_name: name, by_no, by_nis: pupil?.nis } as Pick<(typeof db.bookLoans)[number], "by">;
}

/** The library service: librarians, books and loans. */
export const library = new Hono()
  .get("/libraryBuilding", (c) => ok(c, page(buildings, c.req.query())))
  .get("/librarian_verification/user", (c) => ok(c, { librarian: applicationsOf(signedIn(c).id, "librarian")[0] }))
  .post("/librarian_verification/apply", async (c) => {
    apply(signedIn(c), "librarian", { buildings: (await body(c)).building_list });
    return ok(c);
  })
  .get("/librarians/single", (c) => {
    const { id, name } = librarian(c);
    const places = placesAt(id, "librarian", "buildings");
    const librarian_buildings = places.map((place) => ({ building_id: place.id, building_name: place.name }));
    return ok(c, { id: recordId(id, "librarian"), name, librarian_buildings });
  })
  .get("/books", (c) => {
    librarian(c);
    // The search text is taken out, so that page receives only the remaining parameters.
    const { search, ...query } = c.req.query();
    const found = books.filter(({ title }) => matches(title, search)).map(({ id, title }) => ({ id, title }));
    return ok(c, page(found, query));
  })
  .get("/books/details", (c) => {
    librarian(c);
    return ok(c, bookOf(c.req.query("id")));
  })
  .get("/borrowedBooks/list", (c) => {
    librarian(c);
    const { from, ...query } = c.req.query();
    const wanted = db.bookLoans.filter((loan) => loan.from === from);
    return ok(c, page(wanted, query));
  })
  .post("/borrowedBooks/borrow", async (c) => {
    librarian(c);
    const sent = await body(c);
    if (!sent.book_id) refuse("Pilih buku yang dipinjam.");
    const book = bookOf(sent.book_id);
    const from = dayOf(String(sent.from ?? ""));
    const to = sent.to ? dayOf(String(sent.to)) : undefined;
    if (!from) refuse("Tanggal pinjam wajib diisi.");
    if (to && to < from) refuse("Tenggat pengembalian mendahului tanggal pinjam.");
    // A loan without an end needs a copy with no later loan either, since it is checked up to
    // "9999".
    const free = freeCopies(book, from, to ?? "9999");
    // A copy that is asked for must be among this book's free ones, which also rules out copies of
    // other books. Otherwise the first free copy is taken.
    const archive_no = sent.archive_no ? free.find((copy) => copy === sent.archive_no) : free[0];
    if (!archive_no) refuse(sent.archive_no ? "Arsip ini sedang dipinjam." : "Semua arsip buku ini sedang dipinjam.");
    const loan = { id: db.bookLoans.length + 1, ...lentOf(book), archive_no, ...borrowerIn(sent), from, to };
    // Nothing is awaited between the check for free copies and this line, so two requests cannot
    // both get the same copy. New loans go first, and their ids stay unique as long as no loan is
    // removed.
    db.bookLoans.unshift(loan);
    return ok(c, loan);
  });
