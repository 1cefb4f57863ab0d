import { useEffect, useRef, useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import type { PageRoute } from '@/navigation/routeParams';
import { GalleryArrows } from './GalleryArrows';
import { PageContainer } from './PageContainer';
import { StatusBarConfigs, theme } from './theme';
import { ThemedText } from './ThemedText';
import { useUpdateOrvaneStatusBar } from './useUpdateOrvaneStatusBar';

/** One picture at a time, swiped left and right. */
export function GalleryScreen({ route }: { route: PageRoute<'Gallery'> }) {
  const { images } = route.params;
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const [position, setPosition] = useState(0);
  const list = useRef<FlatList>(null);
  const setStatusBar = useUpdateOrvaneStatusBar();
  useEffect(() => setStatusBar(StatusBarConfigs.black), [setStatusBar]);

  const show = (index: number) => {
    if (images[index]) list.current?.scrollToIndex({ index });
  };
  return (
    <PageContainer backgroundColor="black">
      <View style={styles.fill} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
        {width > 0 && (
          <FlatList
            // Turning the phone changes the width: the list starts anew at the picture shown.
            key={width}
            ref={list}
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            data={images}
            keyExtractor={(_, index) => String(index)}
            initialScrollIndex={position}
            getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
            onScroll={({ nativeEvent }) => setPosition(Math.round(nativeEvent.contentOffset.x / width))}
            renderItem={({ item, index }) => (
              <Image
                source={item.source}
                resizeMode="contain"
                role="img"
                aria-label={`${index + 1}/${images.length}`}
                style={{ width, height }}
              />
            )}
          />
        )}
        <GalleryArrows position={position} count={images.length} onShow={show} />
      </View>
      <ThemedText color="white" textAlign="center" style={styles.position}>
        {`${position + 1}/${images.length}`}
      </ThemedText>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, position: { padding: theme.space.med } });
