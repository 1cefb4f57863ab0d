import { loadAsync } from 'expo-font';
import { fontFaces } from './fonts';

/** A browser draws at once and changes the face when it has come. */
export async function loadFonts(): Promise<void> {
  loadAsync(fontFaces).catch((error) => console.warn('Failed to load fonts', error));
}
