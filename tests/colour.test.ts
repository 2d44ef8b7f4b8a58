import { darken, lighten, rewrite } from "../src/helpers/colour";

test.each([
  ["lightens a colour and keeps its hue", lighten("#E0D724", 37), "#f7f5c9"],
  ["darkens a colour and keeps its hue", darken("#009340", 10), "#00602a"],
  ["lightens a grey", lighten("#454545", 20), "#787878"],
  ["stops at white", lighten("#fed400", 60), "#ffffff"],
  ["stops at black", darken("#009340", 60), "#000000"],
  ["drops the alpha", darken("#ff0000aa", 10), "#cc0000"],
  ["reads three digits", rewrite("#F0a"), "#ff00aa"],
  ["takes what it can't read for black", lighten("seagreen", 70), "#b3b3b3"],
  ["takes nothing for black", rewrite(undefined), "#000000"],
])("%s", (_, derived, expected) => {
  expect(derived).toBe(expected);
});
