export const SaveFormat = { JPEG: "jpeg", PNG: "png" };

/** Saves a picture under a name that ends with its format. A picture with "broken" in its name can't be drawn. */
export const ImageManipulator = {
  manipulate: (uri: string) => ({
    release() {},
    renderAsync: async () => {
      if (/broken/.test(uri)) throw new Error("It can't be drawn.");
      return { release() {}, saveAsync: async ({ format }: { format: string }) => ({ uri: `${uri} as ${format}` }) };
    },
  }),
};
