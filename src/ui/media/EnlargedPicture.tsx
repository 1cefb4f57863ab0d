import { useRef, useState } from 'react';
import { Image, type ImageSourcePropType, Pressable, ScrollView, StyleSheet, View } from 'react-native';

/** A place in the picture, from 0 to 1 each way. */
export interface Place {
  x: number;
  y: number;
}

interface Props {
  source: ImageSourcePropType;
  /** Stands in the middle at first. */
  place: Place;
  accessibilityLabel: string;
  onPress(): void;
}

/** The print of a scanned page is large enough to be read. */
const scale = 3;

const offsetOf = (place: number, room: number) =>
  Math.min(Math.max(place * scale - 0.5, 0), scale - 1) * room;

/** Larger than the screen: it is moved with one finger, and pressed once more when it was read. */
export function EnlargedPicture({ source, place, accessibilityLabel, onPress }: Props) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const down = useRef<ScrollView>(null);
  const across = useRef<ScrollView>(null);
  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {width > 0 && (
        <ScrollView
          ref={down}
          onContentSizeChange={() =>
            down.current?.scrollTo({ y: offsetOf(place.y, height), animated: false })
          }
        >
          <ScrollView
            ref={across}
            horizontal
            onContentSizeChange={() =>
              across.current?.scrollTo({ x: offsetOf(place.x, width), animated: false })
            }
          >
            <Pressable role="button" aria-label={accessibilityLabel} onPress={onPress}>
              <Image
                source={source}
                resizeMode="contain"
                style={{ width: scale * width, height: scale * height }}
              />
            </Pressable>
          </ScrollView>
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
