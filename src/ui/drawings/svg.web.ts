/*
 * Gives browsers the same eight names as `svg.ts`, each a thin component over the browser's own
 * SVG element. The library is imported for its types alone, which vanish when compiled.
 */
import { createElement, type ComponentType, type PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import type {
  CircleProps,
  ClipPathProps,
  EllipseProps,
  GProps,
  PathProps,
  RectProps,
  SvgProps,
} from 'react-native-svg';

/** The browser draws by itself: the phones' drawing library would only weigh on its first page. */
const element = <Props extends object>(name: string): ComponentType<Props> =>
  function Drawing({ style, testID, ...props }: Props & { style?: object; testID?: string }) {
    // The DOM takes one style object and no nested arrays, hence the flattening, and knows a test
    // id as `data-testid`.
    return createElement(name, { ...props, 'data-testid': testID, style: StyleSheet.flatten(style) });
  };

export const Svg = element<SvgProps>('svg');
export const Circle = element<CircleProps>('circle');
export const Ellipse = element<EllipseProps>('ellipse');
export const G = element<GProps>('g');
export const Path = element<PathProps>('path');
export const Rect = element<RectProps>('rect');
export const ClipPath = element<ClipPathProps>('clipPath');
export const Defs = element<PropsWithChildren>('defs');
