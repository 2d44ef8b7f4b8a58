import { publishedAt, sectionsOf, stripOf } from "../../src/features/reading/events";

/** Makes an event of each letter: l for a live one, h for a headline, o for an ordinary one. Its id is its place. */
const events = (types: string) =>
  [...types].map((type, id) => ({ id, title: "", video_type: { l: "live", h: "headline" }[type] }));
const places = (list: { id: unknown }[]) => list.map(({ id }) => id).join("");

it.each([
  ["lho", "01"],
  ["lo", "01"],
  ["ooh", "2"],
  ["ooo", "012"],
])("shows ordinary events in a strip only without a headline: %s", (types, shown) => {
  expect(places(stripOf(events(types)))).toBe(shown);
});

it.each([
  ["lhol", "0", "", "12"],
  ["hohl", "", "02", "13"],
  ["oho", "", "", "02"],
  ["ll", "0", "", ""],
  ["", "", "", ""],
])("lays a list out by its first event: %s", (types, live, headlines, others) => {
  const sections = sectionsOf(events(types));
  expect(places(sections.live ? [sections.live] : [])).toBe(live);
  expect(places(sections.headlines)).toBe(headlines);
  expect(places(sections.others)).toBe(others);
});

it("tells the evening from the morning", () => {
  expect(publishedAt({ id: 1, title: "", published: "2024-03-05 21:30:00" })).toBe("2024-03-05 21.30 WIB");
  expect(publishedAt({ id: 1, title: "" })).toBe("");
});
