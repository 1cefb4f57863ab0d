import Feather from '@expo/vector-icons/Feather';
import { loadAsync } from 'expo-font';
import { fontFaces } from './fonts';

/** The faces and the glyph icons, before the first screen shows. */
export async function loadFonts(): Promise<void> {
  await loadAsync(Feather.font);
  await loadAsync(fontFaces);
}
