import { type Shape, svgAttributes } from "../src/assets/shapes";

const attributeNames: Record<string, string> = {
  strokeWidth: "stroke-width",
  fillRule: "fill-rule",
  clipRule: "clip-rule",
};

/** The shapes as SVG elements. */
export const markup = (shapes: Shape[]): string =>
  shapes
    .map((shape) => {
      const attributes = Object.entries(svgAttributes(shape)).map(
        ([name, value]) => `${attributeNames[name] ?? name}="${value}"`,
      );
      return `<path ${attributes.join(" ")}/>`;
    })
    .join("");
