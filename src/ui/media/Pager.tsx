import { useEffect, useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react';
import { FlatList, StyleSheet, View, type ViewProps } from 'react-native';
import { useReducedMotion } from '@/ui/timing/useReducedMotion';
import { InSightContext } from '@/ui/touch/pageFocus';

export interface PagerHandle {
  /** Scrolls there; the position changes on the way. */
  show(position: number): void;
}

export interface PagerProps {
  ref?: Ref<PagerHandle>;
  pages: readonly ReactElement[];
  /** From 0. */
  position: number;
  onPositionChange(position: number): void;
}

/** Out of sight, a page is out of reach for screen readers and keys too. */
function Page({ isShown, ...view }: ViewProps & { isShown: boolean }) {
  const page = useRef<View>(null);
  useEffect(() => {
    const element = page.current as Partial<HTMLElement> | null;
    element?.toggleAttribute?.('inert', !isShown);
  }, [isShown]);
  return (
    <InSightContext value={isShown}>
      <View ref={page} aria-hidden={!isShown} {...view} />
    </InSightContext>
  );
}

/** Pages side by side, swiped left and right. */
export function Pager({ ref, pages, position, onPositionChange }: PagerProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const list = useRef<FlatList>(null);
  const isAnimated = useReducedMotion() === false;
  const wanted = useRef<number>(undefined);
  useImperativeHandle(ref, () => ({
    show: (index) => {
      if (!pages[index]) return;
      wanted.current = index;
      list.current?.scrollToIndex({ index, animated: isAnimated });
    },
  }));
  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      {width > 0 && (
        <FlatList
          // Turning the phone changes the width: the list starts anew at the page shown.
          key={width}
          ref={list}
          horizontal
          pagingEnabled
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          data={pages}
          keyExtractor={(_, index) => String(index)}
          initialScrollIndex={position}
          getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
          onScroll={({ nativeEvent }) => {
            // Behind another page a browser tells of the first one, wherever the carer was.
            if (!nativeEvent.layoutMeasurement.width) return;
            const next = Math.round(nativeEvent.contentOffset.x / width);
            if (next === wanted.current) wanted.current = undefined;
            if (next !== position && pages[next]) onPositionChange(next);
          }}
          // The list begins at its first page only now, whatever a hurried finger has chosen since.
          onContentSizeChange={() => {
            if (wanted.current !== undefined)
              list.current?.scrollToIndex({ index: wanted.current, animated: false });
          }}
          extraData={position}
          renderItem={({ item, index }) => (
            <Page isShown={index === position} style={{ width, height }}>
              {item}
            </Page>
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
