/*
 * Shows a picture in a frame, with a drawing in the middle until the picture reports that it has
 * loaded. If loading fails, the drawing stays. Name, test id and style go to the frame and the
 * other props to the image, which fills the frame and lends it no size: that must come from
 * `style`.
 */
import { useState } from 'react';
import { Image, StyleSheet, View, type ImageProps } from 'react-native';
import { theme } from '@/ui/theme';
import { LineDrawing } from './LineDrawing';

const hillsAndSun = 'M3.5 4.5h17v15h-17zM4 17l5-5 3.5 3.5L16 11l4.5 5M8.5 8v.01';

/** A drawing holds the place of a picture until it has loaded. */
export function PlaceholderImage({ style, onLoad, testID, accessibilityLabel, ...image }: ImageProps) {
  const [loaded, setLoaded] = useState(false);
  return (
    <View
      testID={testID}
      role={accessibilityLabel ? 'img' : undefined}
      aria-label={accessibilityLabel}
      aria-hidden={!accessibilityLabel}
      style={[styles.frame, style]}
    >
      {!loaded && <LineDrawing path={hillsAndSun} size={theme.iconSizes.lg} colour={theme.colors.gray} />}
      <Image
        {...image}
        onLoad={(event) => {
          // The caller's `onLoad` is taken out of the props and called here, so that both get the
          // event.
          setLoaded(true);
          onLoad?.(event);
        }}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.lightestPurple,
  },
});
