import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

const root = join(__dirname, "..");
/** An example stands further left than in its file, and may be broken into lines in another way. */
const plain = (text: string) => text.replace(/[\s,;]/g, "");
const code = ["src", "backend", "tests"].flatMap((folder) =>
  readdirSync(join(root, folder), { recursive: true, encoding: "utf8" })
    .filter((name) => /\.tsx?$/.test(name))
    .map((name) => plain(readFileSync(join(root, folder, name), "utf8"))),
);
const map = readFileSync(join(root, "ARCHITECTURE.md"), "utf8");

test("the examples of the map are the code's own", () => {
  const examples = [...map.matchAll(/^```tsx?\n(.*?)^```/gms)].map(([, text = ""]) => text);
  expect(examples.length).toBeGreaterThan(5);
  expect(examples.filter((text) => !code.some((file) => file.includes(plain(text))))).toEqual([]);
});

test("the files that the map names are there", () => {
  const names = [...map.matchAll(/`((?:src|backend|tests|scripts|public|art|e2e)\/[\w./-]*\w)`/g)].map(
    ([, name = ""]) => name,
  );
  expect(names.filter((name) => !existsSync(join(root, name)))).toEqual([]);
});
