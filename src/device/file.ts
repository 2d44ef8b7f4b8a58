/** A file that was picked or taken on this device. */
export interface LocalFile {
  uri: string;
  type: string;
  name: string;
}

/** Makes the part of a form that sends a file. A phone reads the content by itself, from the file's address. */
export const filePart = async ({ uri, type, name }: LocalFile): Promise<Blob> => ({ uri, type, name }) as never;
