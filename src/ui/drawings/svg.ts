/*
 * Passes on the phones' drawing library, its default export named `Svg`.
 */
import Svg, { Circle, ClipPath, Defs, Ellipse, G, Path, Rect } from 'react-native-svg';

export { Circle, ClipPath, Defs, Ellipse, G, Path, Rect, Svg };
