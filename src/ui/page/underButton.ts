import { PixelRatio } from 'react-native';
import { theme } from '@/ui/theme';

/** In a large text a button takes three lines where one is enough in the usual size. */
const highestButton = theme.space.ctaHeight * (2 * Math.max(1, PixelRatio.getFontScale()) - 1);

/** For the content of a page with a floating button: its end can be scrolled out from under the button. */
export const underButton = { paddingBottom: highestButton + theme.space.xl + theme.space.xs };
