import type { LocalFile } from "./file";

/** Makes the part of a form that sends a file. A browser needs the content for that. */
export const filePart = async ({ uri, type, name }: LocalFile): Promise<Blob> =>
  new File([await (await fetch(uri)).blob()], name, { type });
