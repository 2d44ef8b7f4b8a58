import { act, renderHook, waitFor } from "@testing-library/react-native";
import { Shell } from "../../src/app/Shell";
import { queryClient } from "../../src/core/queries";
import type { Call } from "../../src/core/request";
import { useCreate } from "../../src/core/useCreate";

interface Letter {
  id: number;
  subject: string;
}
type Typed = { body: { subject: string } };

const post: Call<Letter> = { name: "letter", url: "https://mail.example/letters", method: "post" };
const held: Call<{ items: Letter[] }> = { name: "letters", url: post.url };
const amend = ({ id }: Letter, { body }: Typed): Call<Letter> => ({ ...post, method: "patch", body: { id, ...body } });

/** Who wrote "Sakit" before isn't who writes it now. */
let letters: Letter[] = [];
/** Where the line breaks or the service says no, by the request's method. */
let trouble: Record<string, "before" | "after" | "refusal"> = {};

beforeEach(() => {
  letters = [{ id: 1, subject: "Sakit" }];
  trouble = {};
  queryClient.clear();
  jest.spyOn(global, "fetch").mockImplementation(async (_, { method = "", body } = {}) => {
    if (trouble[method] === "before") throw new TypeError("Network request failed");
    if (trouble[method] === "refusal") return Response.json({ status: "error", error_message: "Ditolak" });
    const letter = { id: letters.length + 1, ...JSON.parse(`${body ?? "{}"}`) };
    if (method !== "GET") letters = [...letters.filter(({ id }) => id !== letter.id), letter];
    if (trouble[method] === "after") throw new TypeError("Network request failed");
    return Response.json({ status: "success", data: method === "GET" ? { items: letters } : letter });
  });
});
afterEach(() => {
  queryClient.clear();
  jest.restoreAllMocks();
});

/** A form that is sent; the answer tells what its screen heard. */
async function openForm(changes?: typeof amend, troubles: typeof trouble = {}) {
  let heard = "";
  trouble = troubles;
  const form = renderHook(
    () =>
      useCreate({
        ...post,
        held,
        find: (entries, { body }: Typed) => entries.find(({ subject }) => changes || subject === body.subject),
        amend: changes,
        apart: changes ? undefined : ({ body }) => body.subject,
        onSuccess: () => (heard = "success"),
        onError: () => (heard = "refusal"),
        onUnknown: () => (heard = "nothing"),
      }),
    { wrapper: Shell },
  );
  const calm = () => waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await calm();
  return async (subject: string, troubles: typeof trouble = {}) => {
    trouble = troubles;
    await act(() => form.result.current[0]({ body: { subject } }));
    trouble = {};
    await calm();
    return heard;
  };
}
const subjects = () => letters.map(({ subject }) => subject);

test("an entry that was made without an answer isn't made again", async () => {
  const send = await openForm();
  expect(await send("Sakit", { POST: "after" })).toBe("nothing");
  expect(await send("Sakit", { GET: "before" })).toBe("nothing");
  expect(await send("Sakit")).toBe("success");
  expect(subjects()).toEqual(["Sakit", "Sakit"]);
  expect(await send("Sakit")).toBe("success");
  expect(subjects()).toEqual(["Sakit", "Sakit", "Sakit"]);
});

test("an entry that never arrived is sent again, also beside an older one like it", async () => {
  const send = await openForm();
  expect(await send("Sakit", { POST: "before" })).toBe("nothing");
  expect(await send("Sakit", { POST: "refusal" })).toBe("refusal");
  expect(await send("Sakit", { GET: "refusal" })).toBe("success");
  expect(subjects()).toEqual(["Sakit", "Sakit"]);
});

test("of entries that are sent side by side each is made once", async () => {
  const send = await openForm();
  for (const subject of ["SMP", "SMA"]) expect(await send(subject, { POST: "after" })).toBe("nothing");
  for (const subject of ["SMP", "SMA"]) expect(await send(subject)).toBe("success");
  expect(subjects()).toEqual(["Sakit", "SMP", "SMA"]);
});

test("what was typed since the lost answer changes the entry that is there", async () => {
  const send = await openForm(amend);
  await send("Ijin", { POST: "after" });
  expect(await send("Ijin pulang", { PATCH: "after" })).toBe("nothing");
  expect(await send("Ijin pulang")).toBe("success");
  expect(subjects()).toEqual(["Sakit", "Ijin pulang"]);
});

test("an older entry is never changed in the new one's place, though the list didn't load", async () => {
  const send = await openForm(amend, { GET: "before" });
  await send("Ijin", { POST: "after" });
  expect(await send("Ijin pulang")).toBe("success");
  expect(subjects()).toEqual(["Sakit", "Ijin pulang"]);
});

test("nor when it still can't be read while the entry is sent", async () => {
  const send = await openForm(amend, { GET: "before" });
  await send("Ijin", { GET: "before", POST: "after" });
  expect(await send("Ijin pulang")).toBe("success");
  expect(subjects()).toEqual(["Sakit", "Ijin", "Ijin pulang"]);
});
