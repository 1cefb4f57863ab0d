/**
 * Sorts MIME types into the kinds that the document page can show, and gives the list a drawing
 * for each kind.
 */
const image = 'M4 5h16v14H4zM4 16l5-5 4 4 3-3 4 4M15 9.5v.01';
const pdf = 'M6 3.5h8l4.5 4.5v12.5H6zM14 3.5V8h4.5M9 12.5h6M9 16h6';

/**
 * Lower case first, so that 'IMAGE/PNG' counts as well.
 */
const isImage = (mimeType: string) => mimeType.toLowerCase().startsWith('image');
const isPdf = (mimeType: string) => mimeType.toLowerCase() === 'application/pdf';

export type DocumentKind = 'image' | 'pdf';

/** Nothing for what a phone can't show. */
export function getDocumentKind(mimeType: string): DocumentKind | undefined {
  if (isPdf(mimeType)) return 'pdf';
  return isImage(mimeType) ? 'image' : undefined;
}

/** A line drawing. */
export function getIconForMimeType(mimeType: string) {
  const kind = getDocumentKind(mimeType);
  // An unknown type has no kind, and so no drawing.
  return kind && { image, pdf }[kind];
}
