export const SaveFormat = { JPEG: "jpeg", PNG: "png" };

/** A picture that can be drawn comes back under a new name. */
export const ImageManipulator = {
  manipulate: (uri: string) => ({
    release() {},
    renderAsync: async () => {
      if (/broken/.test(uri)) throw new Error("It can't be drawn.");
      return { release() {}, saveAsync: async ({ format }: { format: string }) => ({ uri: `${uri} as ${format}` }) };
    },
  }),
};
