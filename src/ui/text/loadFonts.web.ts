import { fontFaces } from './fonts';

/** A browser draws at once, fetches the faces that it comes upon, and changes to them when they are there. */
export async function loadFonts(): Promise<void> {
  const fonts = document.fonts as unknown as Set<FontFace>;
  for (const [family, file] of Object.entries(fontFaces)) {
    fonts.add(new FontFace(family, `url(${file})`, { display: 'swap' }));
  }
}
