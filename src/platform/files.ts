interface LocalFile {
  path: string;
  mime: string;
  name: string;
}

/** A file as a part of a form that is sent to a server. */
export const formPart = async ({ path, mime, name }: LocalFile) =>
  ({ uri: path, type: mime, name }) as unknown as Blob;

/** Bytes. */
export async function sizeOf(path: string): Promise<number> {
  const { File } = await import('expo-file-system');
  return new File(path).size;
}
