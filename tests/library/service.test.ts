import { backend, resetBackend } from "../../backend/app";

afterEach(resetBackend);

const DEWI = "0812 0000 0203";
const AHMAD = "0812 0000 0202";

async function lend(phone: string, body: object) {
  const { id, session } = backend.signIn(phone);
  const headers = { "X-User-ID": String(id), "X-Device-Session": session };
  const address = "http://localhost/library/borrowedBooks/borrow";
  const loan = { book_id: 1, from: "2026-11-30", by: "public", by_name: "Budi", ...body };
  return (await backend.fetch(new Request(address, { headers, method: "POST", body: JSON.stringify(loan) }))).json();
}

test("only librarians lend, and a copy is with one borrower at a time", async () => {
  const week = { archive_no: "PB-101", to: "2026-12-07T05:00:00.000Z" };
  expect(await lend(AHMAD, week)).toMatchObject({ status_code: 403 });
  expect(await lend(DEWI, week)).toMatchObject({ data: { from: "2026-11-30", to: "2026-12-07" } });
  expect(await lend(DEWI, { ...week, from: "2026-12-07" })).toMatchObject({ status: "error" });
  expect(await lend(DEWI, { from: "2026-12-07" })).toMatchObject({ data: { archive_no: "PB-102" } });
  expect(await lend(DEWI, { archive_no: "PB-101", from: "2026-12-08" })).toMatchObject({ status: "success" });
});
