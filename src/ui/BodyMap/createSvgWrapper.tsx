import type { SvgProps } from 'react-native-svg';
import { Svg } from '@/ui/drawings/svg';

export interface DrawingSettings {
  dataTestId: string;
  viewBox: string;
  maxWidth: number;
  minWidth?: number;
  minHeight?: number;
}

/** The canvas of one drawing, which takes its size from the layout. What is passed to it replaces its own. */
export function createSvgWrapper({
  dataTestId,
  viewBox,
  maxWidth,
  minWidth = 128,
  minHeight = 256,
}: DrawingSettings) {
  const style = { maxWidth, minWidth, minHeight };
  return function Canvas(props: SvgProps) {
    return (
      <Svg
        style={style}
        viewBox={viewBox}
        strokeWidth={1.5}
        data-test-id={dataTestId}
        testID={dataTestId}
        {...props}
      />
    );
  };
}
