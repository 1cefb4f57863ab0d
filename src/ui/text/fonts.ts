import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_400Regular_Italic } from '@expo-google-fonts/figtree/400Regular_Italic';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_500Medium_Italic } from '@expo-google-fonts/figtree/500Medium_Italic';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { Figtree_700Bold_Italic } from '@expo-google-fonts/figtree/700Bold_Italic';
import { Figtree_900Black } from '@expo-google-fonts/figtree/900Black';
import { Figtree_900Black_Italic } from '@expo-google-fonts/figtree/900Black_Italic';

/** The faces to load before the first screen, by family name. Each comes from its own file: a package's index holds every weight. */
export const fontFaces = {
  'CircularStd-Book': Figtree_400Regular,
  'CircularStd-BookItalic': Figtree_400Regular_Italic,
  'CircularStd-Medium': Figtree_500Medium,
  'CircularStd-MediumItalic': Figtree_500Medium_Italic,
  'CircularStd-Bold': Figtree_700Bold,
  'CircularStd-BoldItalic': Figtree_700Bold_Italic,
  'CircularStd-Black': Figtree_900Black,
  'CircularStd-BlackItalic': Figtree_900Black_Italic,
};
