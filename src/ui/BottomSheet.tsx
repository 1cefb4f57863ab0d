/*
 * Draws a sheet that slides up from the bottom of the page around it, steered from outside through
 * a ref. Opening sets a state that mounts the sheet; closing only asks the mounted sheet to slide
 * away. Handle, backdrop, pan down and the hardware back button all end in the one `onClose` of
 * the inner sheet, which clears the state and so unmounts everything.
 */
import GorhomSheet, {
  BottomSheetBackdrop,
  createBottomSheetScrollableComponent,
  SCROLLABLE_TYPE,
  type BottomSheetBackdropProps,
  type BottomSheetScrollViewMethods,
} from '@gorhom/bottom-sheet';
import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { BackHandler, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewProps } from 'react-native-keyboard-controller';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { KitProps } from './kitProps';
import { theme } from './theme';

export interface BottomSheetHandle {
  open(): void;
  close(): void;
}

export interface BottomSheetProps extends KitProps {
  /** Drawn only while the sheet is open. */
  children: ReactNode;
  onClose?(): void;
  ref?: Ref<BottomSheetHandle>;
}

const freeTop = 50;
const freeAboveKeyboard = 120;

/**
 * Made once, outside of any render: a component created while drawing would be a new type each
 * time, and React would throw its content away. The wrapping lets the sheet tell a drag on itself
 * from a scroll of the content.
 */
const SheetScrollView = createBottomSheetScrollableComponent<
  BottomSheetScrollViewMethods,
  KeyboardAwareScrollViewProps
>(SCROLLABLE_TYPE.SCROLLVIEW, Animated.createAnimatedComponent(KeyboardAwareScrollView));

/**
 * Index 0 is the sheet's open position and -1 the closed one, so the backdrop fades along with the
 * sheet.
 */
const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop {...props} appearsOnIndex={0} disappearsOnIndex={-1} pressBehavior="close" />
);

/**
 * As high as its content. Lies in the page, not in a modal: a popup raised from it could not show over one on an
 * iPhone. So it stands last in a page's container, which also makes room for the keyboard.
 */
export function BottomSheet({ children, onClose, accessibilityLabel, testID, style, ref }: BottomSheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  const sheet = useRef<GorhomSheet>(null);
  const { bottom } = useSafeAreaInsets();

  // The empty list is enough, as both the setter and the ref object stay the same. `close` on an
  // unmounted sheet does nothing, since the ref is then null.
  useImperativeHandle(ref, () => ({ open: () => setIsOpen(true), close: () => sheet.current?.close() }), []);

  // Listens only while open, so that a closed sheet leaves the back button to the page.
  useEffect(() => {
    if (!isOpen) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      sheet.current?.close();
      // Marks the press as handled, so listeners registered earlier, such as navigation, do not
      // also go back.
      return true;
    });
    return () => subscription.remove();
  }, [isOpen]);

  if (!isOpen) return null;
  return (
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <GorhomSheet
        ref={sheet}
        accessible={false}
        topInset={freeTop}
        enablePanDownToClose
        backdropComponent={Backdrop}
        backgroundStyle={styles.background}
        handleIndicatorStyle={styles.handle}
        onClose={() => {
          // Runs once the sheet has gone down, so a caller's `onClose` means closed, not about to
          // close.
          setIsOpen(false);
          onClose?.();
        }}
      >
        <SheetScrollView
          testID={testID}
          accessibilityLabel={accessibilityLabel}
          bottomOffset={freeAboveKeyboard}
          keyboardShouldPersistTaps="handled"
          style={style}
          contentContainerStyle={{ paddingBottom: bottom }}
        >
          {children}
        </SheetScrollView>
      </GorhomSheet>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: theme.colors.white, borderRadius: theme.radii.sheet },
  handle: { width: 40, height: 5, backgroundColor: theme.colors.lightPurple },
});
