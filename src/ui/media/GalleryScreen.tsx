/*
 * Shows the route's pictures in a pager, or one of them enlarged, with a counter below. A press on
 * a picture is turned into a place within the frame, and that place being set is what switches to
 * the enlarged view; a press there clears it and brings the pager back.
 */
import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, Image, Pressable, StyleSheet, View } from 'react-native';
import type { PageRoute } from '@/navigation/routeParams';
import { PageContainer } from '@/ui/page/PageContainer';
import { useUpdateOrvaneStatusBar } from '@/ui/screen/useUpdateOrvaneStatusBar';
import { ThemedText } from '@/ui/text/ThemedText';
import { StatusBarConfigs, theme } from '@/ui/theme';
import { EnlargedPicture, type Place } from './EnlargedPicture';
import { GalleryArrows } from './GalleryArrows';
import { Pager, type PagerHandle } from './Pager';

/** One picture at a time, swiped left and right. A press enlarges it around that place. */
export function GalleryScreen({ route }: { route: PageRoute<'Gallery'> }) {
  const { images } = route.params;
  // Kept here and not in the pager, which is unmounted while a picture is enlarged and gets its
  // position back afterwards.
  const [position, setPosition] = useState(0);
  const [enlarged, setEnlarged] = useState<Place>();
  // Wraps both views, so a place measured in it fits the enlarged picture as well.
  const frame = useRef<View>(null);
  const pager = useRef<PagerHandle>(null);
  const setStatusBar = useUpdateOrvaneStatusBar();
  useEffect(() => setStatusBar(StatusBarConfigs.black), [setStatusBar]);

  // The press comes in page coordinates, so the frame's own corner is taken off first. In a frame
  // 400 by 700 whose top is at 50, a press at (100, 400) gives x = 100 / 400 = 0.25 and y = 350 /
  // 700 = 0.5.
  const enlarge = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    frame.current?.measure((_x, _y, width, height, left, top) =>
      setEnlarged({ x: (pageX - left) / width, y: (pageY - top) / height }),
    );
  // Undefined if no picture stands at this position; the pager's branch is then drawn even with a
  // place set.
  const shown = images[position];
  const number = (index: number) => `${index + 1}/${images.length}`;

  // Just one branch is mounted at a time, so the arrows, and in a browser their key listener, are
  // gone while a picture is enlarged.
  return (
    <PageContainer backgroundColor="black">
      <View ref={frame} style={styles.fill}>
        {enlarged && shown ? (
          <EnlargedPicture
            source={shown.source}
            place={enlarged}
            accessibilityLabel={number(position)}
            onPress={() => setEnlarged(undefined)}
          />
        ) : (
          <>
            <Pager
              ref={pager}
              position={position}
              onPositionChange={setPosition}
              pages={images.map(({ source }, index) => (
                <Pressable
                  key={index}
                  role="button"
                  aria-label={number(index)}
                  onPress={enlarge}
                  style={styles.picture}
                >
                  <Image source={source} resizeMode="contain" style={styles.picture} />
                </Pressable>
              ))}
            />
            <GalleryArrows
              position={position}
              count={images.length}
              onShow={(index) => pager.current?.show(index)}
            />
          </>
        )}
      </View>
      <ThemedText color="white" textAlign="center" style={styles.position}>
        {number(position)}
      </ThemedText>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  position: { padding: theme.space.med },
});
