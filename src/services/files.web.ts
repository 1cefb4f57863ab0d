import { fileIsMissing, type LocalFiles } from './filesTypes';

/** A photo is held under an address of the browser's own ("data:" or "blob:"). */
async function read(uri: string): Promise<Blob> {
  const response = await fetch(uri).catch(() => undefined);
  if (!response?.ok) throw new Error(fileIsMissing);
  return response.blob();
}

export const files: LocalFiles = {
  exists: (uri) =>
    read(uri).then(
      () => true,
      () => false,
    ),
  sizeInBytes: async (uri) => (await read(uri)).size,
  asFormPart: async (uri, mimeType) => new Blob([await read(uri)], { type: mimeType }),
};
