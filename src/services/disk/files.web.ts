/*
 * Handles photos in a browser, where an address leads to the content through fetch and a data
 * address carries it whole. Deleting and discarding therefore do nothing.
 */
import { fileIsMissing, type LocalFiles } from './filesTypes';

/** A photo is held under an address of the browser's own ("data:" or "blob:"). */
async function read(uri: string): Promise<Blob> {
  const response = await fetch(uri).catch(() => undefined);
  // A failed fetch and an unsuccessful answer end in the same error, which exists() turns into
  // false.
  if (!response?.ok) throw new Error(fileIsMissing);
  return response.blob();
}

const toDataAddress = (content: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });

export const files: LocalFiles = {
  addressToday: (uri) => uri,
  exists: (uri) =>
    read(uri).then(
      () => true,
      () => false,
    ),
  sizeInBytes: async (uri) => (await read(uri)).size,
  // Cuts all up to the last comma: data:image/png;base64,AAAA gives AAAA.
  readAsBase64: async (uri) => (await files.keep(uri)).replace(/^.*,/, ''),
  write: async (name, content) => `data:image/png;name=${name};base64,${content}`,
  // A blob address dies with the page that made it; a data address can be stored.
  keep: async (uri) => (uri.startsWith('blob:') ? toDataAddress(await read(uri)) : uri),
  // They lie in the records themselves.
  discardOldPictures: async () => undefined,
  discardShown: async () => undefined,
  discardAll: async () => undefined,
  delete: async () => undefined,
  asFormPart: async (uri, mimeType) => new Blob([await read(uri)], { type: mimeType }),
};
