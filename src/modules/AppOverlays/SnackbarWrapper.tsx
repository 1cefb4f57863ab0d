import { useRef, useState, type ReactNode, type RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { dismissError } from '@/state/errorStore/errorStoreActions';
import { getShownPart } from '@/state/lock';
import type { RootState } from '@/state/rootState';
import { dismissSnackbar } from '@/state/snackbar/snackbarActions';
import { useFreeDistance } from '@/ui/buttons/pressableParts';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { useFadeIn } from '@/ui/timing/useFadeIn';
import { useAnnouncement } from '@/ui/touch/useAnnouncement';

/** The whole app, and over it what the store has to say: reported errors, and the snackbar. */
export function SnackbarWrapper({ children }: { children: ReactNode }) {
  const app = useRef<View>(null);
  return (
    <View ref={app} style={styles.app}>
      {children}
      <Messages app={app} />
    </View>
  );
}

/** Each text once, however often it was reported, with the reports that it stands for. */
function useErrorMessages() {
  const { t } = useTranslation();
  const errors = useSelector((state: RootState) => state.errorStore);
  // They may name a client. And what nobody is let in to do fails: the page that asks to sign in again says why.
  const isOpen = useSelector((state: RootState) => getShownPart(state) === 'app');
  const messages = new Map<string, string[]>();
  for (const { identifier, message } of isOpen ? errors : []) {
    const text = message ?? t('error_boundary.title');
    messages.set(text, [...(messages.get(text) ?? []), identifier]);
  }
  return messages;
}

function Messages({ app }: { app: RefObject<View | null> }) {
  const dispatch = useDispatch();
  const insets = useSafeAreaInsets();
  const snackbar = useSelector((state: RootState) => state.snackbar);
  const keyboardHeight = useSelector((state: RootState) => state.app.keyboardHeight);
  const errors = useErrorMessages();
  if (snackbar) errors.delete(snackbar.message);
  if (!snackbar && !errors.size) return null;

  const covered = Math.max(insets.bottom, keyboardHeight);
  return (
    <AboveButtons app={app} distance={theme.space.med + covered}>
      {[...errors].map(([message, reports]) => (
        <Message
          key={message}
          message={message}
          isError
          onPress={() => reports.forEach((identifier) => dispatch(dismissError(identifier)))}
        />
      ))}
      {snackbar ? (
        <Message
          key={snackbar.key}
          message={snackbar.message}
          isError={snackbar.error}
          testID="snackbar"
          onPress={() => dispatch(dismissSnackbar())}
        />
      ) : null}
    </AboveButtons>
  );
}

interface AboveButtonsProps {
  app: RefObject<View | null>;
  distance: number;
  children: ReactNode;
}

/** Stands so far above the app's end, or higher where a button would be covered. */
function AboveButtons({ app, distance, children }: AboveButtonsProps) {
  const [height, setHeight] = useState<number>(theme.space.ctaHeight);
  const bottom = useFreeDistance(app, distance, height);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.messages, { bottom }]}
    >
      {children}
    </View>
  );
}

interface MessageProps {
  message: string;
  isError: boolean;
  testID?: string;
  onPress(): void;
}

/** It goes by itself, and at once when it is pressed: it may lie over what the carer wants to do next. */
function Message({ message, isError, testID, onPress }: MessageProps) {
  const opacity = useFadeIn();
  useAnnouncement(message);
  return (
    <Animated.View
      testID={testID}
      role="alert"
      aria-live="assertive"
      style={[styles.message, isError && styles.error, { opacity }]}
    >
      <Pressable focusable={false} onPress={onPress} style={styles.text}>
        <ThemedText color="white">{message}</ThemedText>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  messages: {
    position: 'absolute',
    left: theme.space.med,
    right: theme.space.med,
    gap: theme.space.xs,
    pointerEvents: 'box-none',
  },
  text: { padding: theme.space.med },
  message: {
    backgroundColor: theme.colors.dark,
    borderRadius: theme.radii.card,
    boxShadow: theme.shadowFloating,
  },
  error: { backgroundColor: theme.colors.darkestRed },
});
