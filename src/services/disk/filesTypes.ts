/** The part of a multipart form that holds a file. */
export type FilePart = Blob | { type: string; bytes(): Promise<Uint8Array> };

/** Files that the carer made on this device. */
export interface LocalFiles {
  /** Where a picture can be shown from that was stored under this address; other addresses stay. */
  addressToday(uri: string): string;
  /** False also when it could not be looked. */
  exists(uri: string): Promise<boolean>;
  sizeInBytes(uri: string): Promise<number>;
  /** Rejects when there is no such file. */
  readAsBase64(uri: string): Promise<string>;
  /** Gives the address of a new file, whose content comes as Base64. */
  write(name: string, content: string): Promise<string>;
  /** Takes a picture out of the reach of a phone that makes room, until it is uploaded; gives its new address. */
  keep(uri: string): Promise<string>;
  /** Deletes the pictures that are older than a day, but for these. */
  discardOldPictures(stillNeeded: readonly string[]): Promise<void>;
  /** Deletes what the services sent: the pictures and documents that were looked at. */
  discardShown(): Promise<void>;
  /** Deletes every picture and document of the clients, but for these. */
  discardAll(stillNeeded: readonly string[]): Promise<void>;
  /** Also when there is no such file. */
  delete(uri: string): Promise<void>;
  /** Rejects with `fileIsMissing` when there is no such file. */
  asFormPart(uri: string, mimeType: string): Promise<FilePart>;
}

export const fileIsMissing = 'The file does not exist';
