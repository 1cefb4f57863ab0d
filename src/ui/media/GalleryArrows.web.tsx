/*
 * Lets the browser move through the gallery by buttons and keys. Both only call `onShow` with a
 * neighbouring index; the parent moves the picture and passes the new `position` back.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import type { IconName } from '@/ui/drawings/iconPaths';
import { theme } from '@/ui/theme';
import type { GalleryArrowsProps } from './GalleryArrows';

/** A mouse cannot swipe: two chevrons, and the arrow keys. */
export function GalleryArrows({ position, count, onShow }: GalleryArrowsProps) {
  // No dependency list: the listener is replaced after each render, so it counts from the present
  // position. Registered just once, it would keep counting from the first.
  useEffect(() => {
    const press = ({ key }: KeyboardEvent) => {
      if (key === 'ArrowLeft') onShow(position - 1);
      if (key === 'ArrowRight') onShow(position + 1);
    };
    window.addEventListener('keydown', press);
    return () => window.removeEventListener('keydown', press);
  });
  // Gives false for a target outside the gallery, which React draws as nothing. At position 0 of
  // 3, the left target -1 is dropped and the right target 1 is shown.
  const arrow = (name: IconName, label: string, target: number, side: object) =>
    target >= 0 &&
    target < count && (
      <IconButton
        icon={name}
        accessibilityLabel={label}
        size="xl"
        color="white"
        onPress={() => onShow(target)}
        style={[styles.arrow, side]}
      />
    );
  return (
    <>
      {arrow('ChevronLeft', 'Previous image', position - 1, styles.left)}
      {arrow('ChevronRight', 'Next image', position + 1, styles.right)}
    </>
  );
}

/**
 * The margin of -28 is half the height of 56 and centres the arrow on the 50% line.
 */
const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    top: '50%',
    width: 56,
    height: 56,
    marginTop: -28,
    borderRadius: theme.radii.full,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  left: { left: theme.space.xs },
  right: { right: theme.space.xs },
});
