/*
 * Draws one popup: a shade over the whole window and a card at its lower end with a heading,
 * scrolling content and buttons. `PopupCard` takes the props it needs for the frame and passes the
 * others on to `PopupButtons`, which shows either a list of actions or a dismiss and confirm pair.
 * Nothing here closes the popup. A press only calls a handler, and the card goes when its owner no
 * longer shows it.
 */
import { useTranslation } from 'react-i18next';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/ui/buttons/Button';
import { useUncovered } from '@/ui/buttons/pressableParts';
import { IconButton } from '@/ui/buttons/IconButton';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { Heading } from '@/ui/text/Heading';
import { theme } from '@/ui/theme';
import { useFadeIn } from '@/ui/timing/useFadeIn';
import { useHandover } from '@/ui/touch/pageFocus';
import { isStrayPress } from '@/ui/touch/strayPress';
import type { PopupProps } from './Popup';

/**
 * There is no `show`, since a card exists only while its popup is shown. Whether a touch outside
 * may dismiss is decided by whoever passes `onTouchOutside`; the card reports each one that isn't
 * stray.
 */
interface PopupCardProps extends Omit<PopupProps, 'show'> {
  onTouchOutside(): void;
}

export function PopupCard({
  title,
  children,
  showCancelIcon = false,
  onTouchOutside,
  testID,
  style,
  ...popup
}: PopupCardProps) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const handover = useHandover();
  const opacity = useFadeIn(200);
  // One value drives both movements: while the opacity goes from 0 to 1, the card rises to its
  // place from `theme.space.xl` below it. At 0.5 it has half of that way left.
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [theme.space.xl, 0] });
  const distance = theme.space.med;
  const stickyHead = useStickyHead();
  // Without a title or a cross there is no head. The scroll view then gets no sticky index either,
  // which would otherwise fall on the content.
  const head =
    title || showCancelIcon ? (
      <View style={styles.head}>
        {/* One question may follow another in the same popup: it is read, and its buttons are new ones. */}
        <Heading key={title} ref={handover} accessible style={styles.title}>
          {title}
        </Heading>
        {showCancelIcon ? (
          <IconButton
            testID="popup-close"
            icon="Close"
            accessibilityLabel={t('spoken.close')}
            onPress={popup.onDismiss}
            style={styles.close}
          />
        ) : null}
      </View>
    ) : null;
  // The padding keeps the card clear of the system's bars and the window's edges, while the
  // backdrop, being placed absolutely, still fills everything. The backdrop is a sibling of the
  // card and not its parent, so a touch on an empty spot of the card never reaches it and
  // dismisses nothing.
  return (
    <Animated.View
      style={[
        styles.page,
        {
          opacity,
          paddingTop: insets.top + distance,
          paddingBottom: insets.bottom + distance,
          paddingLeft: insets.left + distance,
          paddingRight: insets.right + distance,
        },
      ]}
    >
      {/* No pressable: it would take the focus and be read out. */}
      <View
        testID="popup-backdrop"
        style={styles.backdrop}
        onStartShouldSetResponder={() => true}
        onResponderRelease={(event) => {
          if (!isStrayPress(event)) onTouchOutside();
        }}
      />
      <Animated.View testID={testID} style={[styles.card, { transform: [{ translateY }] }, style]}>
        {head || children ? (
          // In large type the question alone may be higher than the window.
          <ScrollView
            style={styles.body}
            contentContainerStyle={styles.bodyContent}
            stickyHeaderIndices={head ? stickyHead : undefined}
            keyboardShouldPersistTaps="handled"
          >
            {head}
            {children ? <View style={styles.children}>{children}</View> : null}
          </ScrollView>
        ) : null}
        <PopupButtons key={title} {...popup} />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * The card gives this the title as its key, so a new question in the same popup mounts new buttons
 * and no state of the old ones is carried over.
 */
function PopupButtons({
  actions,
  confirmText,
  dismissText,
  onConfirm,
  onDismiss,
  disableConfirmButton = false,
  isHarmful = false,
  hideButtons = false,
}: Omit<PopupProps, 'show'>) {
  const uncovered = useUncovered();
  // Actions come before everything else: `hideButtons` and the two texts are not looked at. Even
  // an empty list counts as given and leaves the popup without buttons.
  if (actions) {
    // The name is the key as well as the text, so the actions of one popup need different names.
    return (
      <View ref={uncovered} style={styles.actions}>
        {actions.map(({ name, type, handle }) => (
          <Button
            key={name}
            text={name}
            primary={type === 'primary'}
            secondary={type === 'secondary' || type === 'harmful' || type === 'chosen'}
            color={type === 'harmful' ? 'red' : undefined}
            icon={type === 'chosen' ? <SvgIcon name="Check" iconColour="darkTeal" /> : undefined}
            clickHandler={handle}
            style={type === 'chosen' && styles.chosen}
          />
        ))}
      </View>
    );
  }
  // Dismissing needs both a text and a handler, while a confirm text alone is enough for its
  // button. `onDismiss` without a text is still of use, to the cross for instance.
  const canDismiss = Boolean(dismissText && onDismiss);
  // With null the whole row is gone, so the card's gap leaves no empty strip under the content.
  if (hideButtons || (!canDismiss && !confirmText)) return null;
  // A harmful question swaps the looks: for "Delete it?" the dismiss button is the primary one and
  // the confirm button a red secondary one. Their order stays the same.
  return (
    <View ref={uncovered} style={styles.buttons}>
      {canDismiss ? (
        <Button
          primary={isHarmful}
          secondary={!isHarmful}
          testID="popup-cancel"
          text={dismissText}
          clickHandler={onDismiss}
          style={styles.button}
        />
      ) : null}
      {confirmText ? (
        <Button
          primary={!isHarmful}
          secondary={isHarmful}
          color={isHarmful ? 'red' : undefined}
          testID="popup-confirm"
          text={confirmText}
          clickHandler={onConfirm}
          disabled={disableConfirmButton}
          style={styles.button}
        />
      ) : null}
    </View>
  );
}

/**
 * The card pads its sides by 20, the scroll area takes that back with -20, and its content adds 20
 * again. Text and buttons thus stay in line, though the scroll area reaches the card's edges.
 * Change one and the others must follow.
 */
const margin = 20;

/**
 * The top of the scroll area plays the same game with `theme.space.sm`: pulled up by it and padded
 * by it. That leaves room for the cross, whose negative margin lets it stand out of the head by as
 * much and which would otherwise be cut off.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    width: '100%',
    maxWidth: 480,
    flexShrink: 1,
    paddingTop: theme.space.lg,
    paddingHorizontal: margin,
    paddingBottom: margin,
    gap: theme.space.med,
    backgroundColor: theme.colors.white,
    // Seen where the system chooses the colours.
    borderWidth: theme.borderWidths.default,
    borderColor: 'transparent',
    borderRadius: theme.radii.sheet,
    boxShadow: theme.shadowFloating,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: theme.space.xs,
    backgroundColor: theme.colors.white,
  },
  title: { flex: 1 },
  close: { margin: -theme.space.sm },
  // To the card's edges, so that a calendar may use its margins.
  body: { flexGrow: 0, flexShrink: 1, marginTop: -theme.space.sm, marginHorizontal: -margin },
  bodyContent: { gap: theme.space.med, paddingTop: theme.space.sm, paddingHorizontal: margin },
  children: { gap: theme.space.sm },
  actions: { gap: theme.space.xs },
  chosen: { backgroundColor: theme.colors.lightestTeal },
  // Where both texts don't fit on one line, the answer to the question stands on top.
  buttons: { flexDirection: 'row', flexWrap: 'wrap-reverse', gap: 10 },
  button: { flexGrow: 1, maxWidth: '100%' },
});
