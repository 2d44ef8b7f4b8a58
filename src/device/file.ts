/** A file that was picked or taken on this device. */
export interface LocalFile {
  uri: string;
  type: string;
  name: string;
}

/** What a form sends of a file: the phone reads it from its address. */
export const filePart = async ({ uri, type, name }: LocalFile): Promise<Blob> => ({ uri, type, name }) as never;
