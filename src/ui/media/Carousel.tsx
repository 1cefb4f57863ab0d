/*
 * Shows pages in a pager with dots and one button below, which leads on and on the last page
 * finishes. The button and the parent's handle only ask the pager to move; the pager reports the
 * new position back, and from that the dots, the button's text and its action follow.
 */
import { useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { theme } from '@/ui/theme';
import { useChange } from '@/ui/timing/useChange';
import { goOnAtStep } from '@/ui/touch/pageFocus';
import { Pager, type PagerHandle } from './Pager';

/**
 * `goToPreviousScreen` does not check the range, so ask `isFirstScreen` first: at position 0 it
 * would request page -1.
 */
export interface CarouselHandle {
  isFirstScreen(): boolean;
  goToPreviousScreen(): void;
}

interface Props {
  ref?: Ref<CarouselHandle>;
  items: readonly ReactElement[];
  /** Of the button on the last page; on the others it leads on. */
  finishButtonText: string;
  onFinish(): void;
}

/** Pages to be read one after the other. */
export function Carousel({ ref, items, finishButtonText, onFinish }: Props) {
  const { t } = useTranslation();
  const pager = useRef<PagerHandle>(null);
  // Set by nothing but the pager's report, so swipes and button presses take the same path.
  const [position, setPosition] = useState(0);
  useChange(position, goOnAtStep);
  // With three items the last is at 2. The `>=` also covers an empty list, where 0 >= -1 makes the
  // button finish at once.
  const isLast = position >= items.length - 1;
  const text = isLast ? finishButtonText : t('navigation.footer.next');
  // Without a dependency list the handle is rebuilt after each render. With an empty one, both
  // methods would keep seeing position 0.
  useImperativeHandle(ref, () => ({
    isFirstScreen: () => position === 0,
    goToPreviousScreen: () => pager.current?.show(position - 1),
  }));
  return (
    <View testID="carousel-container" style={styles.fill}>
      <Pager ref={pager} pages={items} position={position} onPositionChange={setPosition} />
      {items.length > 1 ? (
        <View aria-hidden style={styles.dots}>
          {items.map((_, index) => (
            <View key={index} style={[styles.dot, index === position && styles.present]} />
          ))}
        </View>
      ) : null}
      <Button
        primary={isLast}
        secondary={!isLast}
        text={text}
        testID={text}
        clickHandler={isLast ? onFinish : () => pager.current?.show(position + 1)}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  dots: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 10,
    paddingTop: theme.space.sm,
    paddingHorizontal: theme.space.med,
  },
  dot: {
    width: 8,
    height: 8,
    borderColor: theme.colors.darkPurple,
    borderWidth: theme.borderWidths.default,
    borderRadius: theme.radii.full,
  },
  present: { backgroundColor: theme.colors.darkPurple },
  button: { minHeight: theme.space.ctaHeight, margin: theme.space.med, marginTop: theme.space.sm },
});
