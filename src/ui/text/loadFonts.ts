import { loadAsync } from 'expo-font';
import { fontFaces } from './fonts';

/** The faces, before the first screen shows. */
export async function loadFonts(): Promise<void> {
  await loadAsync(fontFaces);
}
