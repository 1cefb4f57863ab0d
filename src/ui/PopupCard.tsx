/*
 * Draws one popup: a dimmed backdrop over the whole page and, centred on it, a card with head,
 * scrolling body and buttons. Everything the card does not use itself is passed on to the button
 * row, which chooses between a list of actions and the confirm and dismiss pair. The card keeps no
 * open or closed state; presses only call the handlers it was given.
 */
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from './Button';
import { IconButton } from './IconButton';
import type { PopupProps } from './Popup';
import { isStrayPress } from './strayPress';
import { theme } from './theme';
import { ThemedText } from './ThemedText';
import { useFadeIn } from './useFadeIn';

interface PopupCardProps extends Omit<PopupProps, 'show'> {
  /**
   * Called when a touch on the backdrop ends. Whether that closes the popup is left to the caller.
   */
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
  const insets = useSafeAreaInsets();
  const opacity = useFadeIn();
  const margin = theme.space.med;
  // The padding adds the margin to each safe area inset, so the card stays clear of notches and
  // bars; an inset of 47 gives 47 plus the margin. The backdrop is positioned absolutely and
  // ignores this padding. It comes before the card, so the card lies on top, and as a sibling it
  // gets no touches made on the card.
  return (
    <Animated.View
      style={[
        styles.page,
        {
          opacity,
          paddingTop: insets.top + margin,
          paddingBottom: insets.bottom + margin,
          paddingLeft: insets.left + margin,
          paddingRight: insets.right + margin,
        },
      ]}
    >
      {/* No pressable: it would take the focus and be read out. */}
      <View
        testID="popup-backdrop"
        style={styles.backdrop}
        onStartShouldSetResponder={() => true}
        onResponderRelease={(event) => {
          // The view claims each touch at its start, as otherwise the release would not arrive
          // here. A press judged stray is dropped.
          if (!isStrayPress('backdrop', event)) onTouchOutside();
        }}
      />
      <View testID={testID} style={[styles.card, style]}>
        {title || showCancelIcon ? (
          <View style={styles.head}>
            <ThemedText role="heading" fontSize="h5" fontWeight="bold" style={styles.title}>
              {title}
            </ThemedText>
            {showCancelIcon ? (
              <IconButton
                testID="popup-close"
                icon="Close"
                accessibilityLabel="Close"
                onPress={popup.onDismiss}
                style={styles.close}
              />
            ) : null}
          </View>
        ) : null}
        {children ? (
          <ScrollView
            style={styles.body}
            contentContainerStyle={styles.bodyContent}
            keyboardShouldPersistTaps="handled"
          >
            {children}
          </ScrollView>
        ) : null}
        {/* One question may follow another in the same popup: its buttons are new ones. */}
        <PopupButtons key={title} {...popup} />
      </View>
    </Animated.View>
  );
}

/**
 * Actions come first: when they are given, the texts, their handlers and hideButtons have no
 * effect. Without them, up to two buttons stand side by side, dismiss before confirm.
 */
function PopupButtons({
  actions,
  confirmText,
  dismissText,
  onConfirm,
  onDismiss,
  disableConfirmButton = false,
  hideButtons = false,
}: Omit<PopupProps, 'show'>) {
  if (actions) {
    // The name serves as key as well as text, so two actions in one popup must not share a name.
    return (
      <View style={styles.actions}>
        {actions.map(({ name, type, handle }) => (
          <Button
            key={name}
            text={name}
            primary={type === 'primary'}
            secondary={type === 'secondary'}
            clickHandler={handle}
          />
        ))}
      </View>
    );
  }
  // A dismiss button needs both its text and a handler, while a confirm button needs only its
  // text. With dismissText "No", no onDismiss and no confirmText, nothing is drawn; adding
  // confirmText "Yes" gives that one button.
  const canDismiss = Boolean(dismissText && onDismiss);
  if (hideButtons || (!canDismiss && !confirmText)) return null;
  return (
    <View style={styles.buttons}>
      {canDismiss ? (
        <Button
          secondary
          testID="popup-cancel"
          text={dismissText}
          clickHandler={onDismiss}
          style={styles.button}
        />
      ) : null}
      {confirmText ? (
        <Button
          primary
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
 * The card and its body may both shrink, so long content scrolls inside the body while head and
 * buttons stay in view. The card takes the full padded width up to 480.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    width: '100%',
    maxWidth: 480,
    flexShrink: 1,
    padding: theme.space.lg,
    gap: theme.space.med,
    backgroundColor: theme.colors.white,
    borderRadius: theme.radii.card,
    boxShadow: theme.shadow,
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: theme.space.xs },
  title: { flex: 1 },
  close: { margin: -theme.space.sm },
  body: { flexGrow: 0, flexShrink: 1 },
  bodyContent: { gap: theme.space.sm },
  actions: { gap: theme.space.xs },
  // Long words or large text put the buttons below each other.
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.sm },
  button: { flexGrow: 1, maxWidth: '100%' },
});
