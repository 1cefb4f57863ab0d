/*
 * Shows the pictures handed over by the route in a pager, with arrows over it and a counter below.
 * `position` is the one shared state: the pager, the arrows and the counter all read it, and the
 * pager reports changes back into it. The arrows do not set it themselves but ask the pager,
 * through its ref, to show a page.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { PageRoute } from '@/navigation/routeParams';
import { GalleryArrows } from './GalleryArrows';
import { PageContainer } from './PageContainer';
import { Pager, type PagerHandle } from './Pager';
import { StatusBarConfigs, theme } from './theme';
import { ThemedText } from './ThemedText';
import { useUpdateOrvaneStatusBar } from './useUpdateOrvaneStatusBar';

/** One picture at a time, swiped left and right. */
export function GalleryScreen({ route }: { route: PageRoute<'Gallery'> }) {
  const { images } = route.params;
  // Counts from 0, while labels and counter add one: position 0 of 4 pictures reads "1/4".
  const [position, setPosition] = useState(0);
  const pager = useRef<PagerHandle>(null);
  const setStatusBar = useUpdateOrvaneStatusBar();
  // The arrow function hands back the result of `setStatusBar`, and React would run a returned
  // function as the effect's cleanup.
  useEffect(() => setStatusBar(StatusBarConfigs.black), [setStatusBar]);

  return (
    <PageContainer backgroundColor="black">
      <View style={styles.fill}>
        <Pager
          ref={pager}
          position={position}
          onPositionChange={setPosition}
          pages={images.map(({ source }, index) => (
            <Image
              key={index}
              source={source}
              resizeMode="contain"
              role="img"
              aria-label={`${index + 1}/${images.length}`}
              style={styles.picture}
            />
          ))}
        />
        <GalleryArrows
          position={position}
          count={images.length}
          onShow={(index) => pager.current?.show(index)}
        />
      </View>
      <ThemedText color="white" textAlign="center" style={styles.position}>
        {`${position + 1}/${images.length}`}
      </ThemedText>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  position: { padding: theme.space.med },
});
