/*
 * Gathers the app's drawing elements, the library's default export as `Svg`.
 */
import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';

export { Circle, Ellipse, G, Path, Svg };
