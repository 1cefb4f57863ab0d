/*
 * Draws the sheet in a modal with a shade behind it. Opening and closing are plain state here,
 * with no animation to wait for, so `close` itself clears the state, gives the focus back and
 * tells the caller. A foot handed up by the children stands below the scroll area and takes its
 * own room, so nothing has to be measured.
 */
import { useImperativeHandle, useRef, useState, useSyncExternalStore, type ReactNode } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { useIsInFront } from '@/ui/timing/useIsInFront';
import { rememberPressed } from '@/ui/touch/pageFocus';
import { isStrayPress } from '@/ui/touch/strayPress';
import type { BottomSheetProps } from './BottomSheet';
import { popupStack } from './popupStack';
import { SheetFootContext, sheetFootStyle } from './SheetFoot';

/** Stands at the bottom edge; Escape or a press beside it closes it. */
export function BottomSheet({ children, onClose, accessibilityLabel, testID, style, ref }: BottomSheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [foot, setFoot] = useState<ReactNode>(null);
  const isInFront = useIsInFront();
  // Only a question about it lies over it.
  const isCovered = useSyncExternalStore(popupStack.subscribe, popupStack.get).length > 0;
  const giveFocusBack = useRef<() => void>(undefined);
  const close = () => {
    // The ref can be asked to close a sheet that is not open: the focus must not jump then, nor
    // `onClose` be called.
    if (!isOpen) return;
    setIsOpen(false);
    giveFocusBack.current?.();
    onClose?.();
  };
  // Without a list of dependencies the handle is renewed on each render, which `close` needs: it
  // reads `isOpen` of the render it was made in. One kept from the first render would see false
  // for good and never close anything.
  useImperativeHandle(ref, () => ({
    open() {
      giveFocusBack.current = rememberPressed();
      setIsOpen(true);
    },
    close,
  }));

  if (!isOpen) return null;
  return (
    // It would lie over the page that follows, such as that of a check-in.
    <Modal
      visible={isInFront}
      transparent
      onRequestClose={close}
      aria-label={accessibilityLabel}
      aria-hidden={isCovered}
    >
      {/* No pressable: it would take the focus. */}
      <View
        onStartShouldSetResponder={() => true}
        onResponderRelease={(event) => {
          if (!isStrayPress(event)) close();
        }}
        style={[StyleSheet.absoluteFill, styles.shade]}
      />
      <View style={styles.sheet}>
        <View style={styles.handle} />
        <ScrollView testID={testID} style={style}>
          <SheetFootContext value={setFoot}>{children}</SheetFootContext>
        </ScrollView>
        {foot ? <View style={sheetFootStyle}>{foot}</View> : null}
      </View>
    </Modal>
  );
}

/**
 * Only a browser understands `calc`, hence the cast. A long sheet leaves 50 pixels free above it
 * and scrolls inside; a short one is pushed to the bottom edge by its automatic top margin.
 */
const styles = StyleSheet.create({
  shade: { backgroundColor: theme.colors.black, opacity: 0.5 },
  sheet: {
    marginTop: 'auto',
    maxHeight: 'calc(100% - 50px)' as `${number}%`,
    backgroundColor: theme.colors.white,
    borderTopLeftRadius: theme.radii.sheet,
    borderTopRightRadius: theme.radii.sheet,
  },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 5,
    margin: 10,
    borderRadius: theme.radii.full,
    backgroundColor: theme.colors.lightPurple,
  },
});
