import type { LocalFile } from "./file";

/** A browser's form wants the content itself. */
export const filePart = async ({ uri, type, name }: LocalFile): Promise<Blob> =>
  new File([await (await fetch(uri)).blob()], name, { type });
