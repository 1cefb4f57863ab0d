/*
 * Parts a component's margin properties from the rest and turns them into a style in points.
 */
import type { ViewStyle } from 'react-native';
import { resolveSpace, type Space } from '@/ui/theme';

export interface MarginProps {
  margin?: Space;
  marginTop?: Space;
  marginBottom?: Space;
  marginLeft?: Space;
  marginRight?: Space;
}

const points = (space: Space | undefined) => (space === undefined ? undefined : resolveSpace(space));

/** Takes the margins out of a component's properties. */
export function margins<Props extends MarginProps>(props: Props) {
  const { margin, marginTop, marginBottom, marginLeft, marginRight, ...others } = props;
  const all = points(margin);
  // A side wins over `margin`, even with 0, since `??` passes over undefined but not 0: `margin`
  // "med" with `marginTop` 0 gives 0 above and 16 elsewhere.
  const marginStyle: ViewStyle = {
    marginTop: points(marginTop) ?? all,
    marginBottom: points(marginBottom) ?? all,
    marginLeft: points(marginLeft) ?? all,
    marginRight: points(marginRight) ?? all,
  };
  return { marginStyle, others };
}
