/*
 * Shows a sheet that rises from the bottom of the page, opened and closed through a ref. Opening
 * only sets state, and the sheet mounts with the next render. Closing is asked of the Gorhom
 * sheet, whose own callback then clears the state, gives the focus back and tells the caller. The
 * children hand their foot and their title up through two contexts: the foot is laid over the end
 * of the scroll area, and the title gets the screen reader's focus once the sheet has risen.
 */
import GorhomSheet, {
  BottomSheetBackdrop,
  BottomSheetHandle as Grip,
  createBottomSheetScrollableComponent,
  SCROLLABLE_TYPE,
  type BottomSheetBackdropProps,
  type BottomSheetHandleProps,
  type BottomSheetScrollViewMethods,
} from '@gorhom/bottom-sheet';
import {
  createContext,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { useTranslation } from 'react-i18next';
import { AccessibilityInfo, BackHandler, StyleSheet, type Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewProps } from 'react-native-keyboard-controller';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { KitProps } from '@/ui/kitProps';
import { PageCoverContext } from '@/ui/screen/PageCoverContext';
import { theme } from '@/ui/theme';
import { useIsInFront } from '@/ui/timing/useIsInFront';
import { rememberPressed } from '@/ui/touch/pageFocus';
import { SheetFootContext, sheetFootStyle } from './SheetFoot';
import { SheetTitleContext } from './SheetTitle';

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
/**
 * Kept between the keyboard and the field being typed in, so that what stands just below the field
 * can be seen as well.
 */
const freeAboveKeyboard = 120;

/**
 * The sheet has to know its scroll view to tell scrolling the content from dragging the sheet, so
 * the keyboard-aware one is wrapped by the library's own factory.
 */
const SheetScrollView = createBottomSheetScrollableComponent<
  BottomSheetScrollViewMethods,
  KeyboardAwareScrollViewProps
>(SCROLLABLE_TYPE.SCROLLVIEW, Animated.createAnimatedComponent(KeyboardAwareScrollView));

/**
 * Reaches the backdrop past the library, which renders it and passes its own props. A backdrop
 * defined inside the sheet's render could read the state directly, but would be a new component
 * each time and mount again.
 */
const HasRisenContext = createContext(false);

/**
 * To a screen reader it is the button that closes the sheet. While the sheet rises it only lets it go on: a press may be
 * the second half of a double tap on what opened it.
 */
function Backdrop(props: BottomSheetBackdropProps) {
  const { t } = useTranslation();
  // A number as press behaviour is a position to go to: 0 is the open one, so an early press
  // changes nothing.
  const hasRisen = useContext(HasRisenContext);
  return (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      pressBehavior={hasRisen ? 'close' : 0}
      accessibilityLabel={t('callout.dismiss')}
      accessibilityHint={null}
    />
  );
}

/**
 * Left to themselves, the sheet and its grip would be elements of their own to a screen reader.
 * The values are null, not undefined, because undefined would let a default value of the library
 * apply again.
 */
const unspoken = {
  accessible: false,
  accessibilityRole: null,
  accessibilityLabel: null,
  accessibilityHint: null,
} as const;

/** Only fingers drag it. */
const Handle = (props: BottomSheetHandleProps) => (
  <Grip {...props} {...unspoken} indicatorStyle={styles.handle} />
);

/**
 * As high as its content. Lies in the page, not in a modal: a popup raised from it could not show over one on an
 * iPhone. So it belongs to the `sheets` of a page's container, which also makes room for the keyboard.
 */
export function BottomSheet({ children, onClose, accessibilityLabel, testID, style, ref }: BottomSheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [hasRisen, setHasRisen] = useState(false);
  const [foot, setFoot] = useState<ReactNode>(null);
  // Known only after the first layout. It is both the padding at the end of the list and the
  // negative margin of the foot: a foot 80 high covers exactly 80 of empty padding and hides no
  // content.
  const [footHeight, setFootHeight] = useState(0);
  const sheet = useRef<GorhomSheet>(null);
  const title = useRef<Text>(null);
  const { bottom } = useSafeAreaInsets();
  const coverPage = useContext(PageCoverContext);
  const giveFocusBack = useRef<() => void>(undefined);

  useImperativeHandle(
    ref,
    () => ({
      open() {
        giveFocusBack.current = rememberPressed();
        setIsOpen(true);
      },
      // Leaves `isOpen` alone, so that the sheet can slide down before it is unmounted. While
      // nothing is open the ref is empty and the call does nothing.
      close: () => sheet.current?.close(),
    }),
    [],
  );

  const isInFront = useIsInFront();
  useEffect(() => {
    // Android asks the latest listener first and stops at one that returns true. A sheet that is
    // closed or not in front must not listen, or it would swallow a press meant for something
    // else.
    if (!isOpen || !isInFront) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      sheet.current?.close();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen, isInFront]);

  // The cleanup also runs when the component goes away with its sheet open; otherwise the page
  // would stay covered.
  useEffect(() => {
    coverPage?.(isOpen);
    return () => coverPage?.(false);
  }, [coverPage, isOpen]);

  // Gets 0 when the sheet has come to rest open and -1 when it is closed, so the next opening
  // starts with `hasRisen` false again.
  const settle = (position: number) => {
    setHasRisen(position >= 0);
    if (position >= 0 && title.current) AccessibilityInfo.sendAccessibilityEvent(title.current, 'focus');
  };

  if (!isOpen) return null;
  return (
    <GestureHandlerRootView
      onAccessibilityEscape={() => sheet.current?.close()}
      style={StyleSheet.absoluteFill}
    >
      <HasRisenContext value={hasRisen}>
        <GorhomSheet
          ref={sheet}
          {...unspoken}
          topInset={freeTop}
          enablePanDownToClose
          backdropComponent={Backdrop}
          backgroundStyle={styles.background}
          handleComponent={Handle}
          onChange={settle}
          onClose={() => {
            // Dragging, the backdrop, the back button, the accessibility escape and the ref all
            // end here, so the cleanup stands in one place.
            setIsOpen(false);
            giveFocusBack.current?.();
            onClose?.();
          }}
        >
          <SheetScrollView
            testID={testID}
            bottomOffset={freeAboveKeyboard}
            keyboardShouldPersistTaps="handled"
            style={style}
            contentContainerStyle={{ paddingBottom: foot ? footHeight : bottom }}
          >
            <View role="dialog" aria-label={accessibilityLabel}>
              <SheetTitleContext value={title}>
                <SheetFootContext value={setFoot}>{children}</SheetFootContext>
              </SheetTitleContext>
            </View>
          </SheetScrollView>
          {foot ? (
            // Over the end of the list: the sheet is as high as the list alone.
            <View
              onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)}
              style={[sheetFootStyle, { marginTop: -footHeight, paddingBottom: theme.space.med + bottom }]}
            >
              {foot}
            </View>
          ) : null}
        </GorhomSheet>
      </HasRisenContext>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: theme.colors.white, borderRadius: theme.radii.sheet },
  handle: { width: 40, height: 5, backgroundColor: theme.colors.lightPurple },
});
