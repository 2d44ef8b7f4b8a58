import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";

const root = join(__dirname, "..");
const read = (name: string) => readFileSync(join(root, name), "utf8");
const code = ["src", "backend", "tests"].flatMap((folder) =>
  readdirSync(join(root, folder), { recursive: true, encoding: "utf8" })
    .filter((name) => /\.tsx?$/.test(name))
    .map((name) => read(join(folder, name))),
);
const map = read("ARCHITECTURE.md");
const blocks = /^```(\w*)\n(.*?)^```/gms;

test("the examples of ARCHITECTURE.md stand in the code as they stand there", () => {
  // An example may have other indents and line breaks than its file.
  const plain = (text = "") => text.replace(/[\s,;]/g, "");
  const files = code.map(plain);
  const examples = [...map.matchAll(blocks)].flatMap(([, language, text]) => (language ? [text] : []));
  expect(examples.length).toBeGreaterThan(5);
  expect(examples.filter((text) => !files.some((file) => file.includes(plain(text))))).toEqual([]);
});

test("the files and names that ARCHITECTURE.md mentions are there", () => {
  const words = new Set(code.flatMap((text) => text.match(/\w+/g) ?? []));
  const isThere = (name: string) =>
    /^\w+$/.test(name) ? words.has(name) : [name, `src/${name}`].some((path) => existsSync(join(root, path)));
  const mentioned = [...map.replace(blocks, "").matchAll(/`(\w+|\w+\/[\w./-]+)`/g)].map(([, name = ""]) => name);
  expect(mentioned.length).toBeGreaterThan(50);
  expect(mentioned.filter((name) => !isThere(name))).toEqual([]);
});
