import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RootState } from '@/state/rootState';
import { useFreeEdge } from '@/ui/pressableParts';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { useAnnouncement } from '@/ui/useAnnouncement';
import { useFadeIn } from '@/ui/useFadeIn';

/** The whole app, and over it what the store has to say: reported errors, and the snackbar. */
export function SnackbarWrapper({ children }: { children: ReactNode }) {
  return (
    <View style={styles.app}>
      {children}
      <Messages />
    </View>
  );
}

/** Each text once, however often it was reported. */
function useErrorMessages() {
  const { t } = useTranslation();
  const errors = useSelector((state: RootState) => state.errorStore);
  return new Set(errors.map(({ message }) => message ?? t('error_boundary.title')));
}

function Messages() {
  const insets = useSafeAreaInsets();
  const snackbar = useSelector((state: RootState) => state.snackbar);
  const keyboardHeight = useSelector((state: RootState) => state.app.keyboardHeight);
  const errors = useErrorMessages();
  if (snackbar) errors.delete(snackbar.message);
  if (!snackbar && !errors.size) return null;

  const covered = Math.max(insets.bottom, keyboardHeight);
  const button = snackbar?.aboveCta ? theme.space.ctaHeight + theme.space.xs : 0;
  return (
    <AboveButtons distance={theme.space.med + covered + button}>
      {[...errors].map((message) => (
        <Message key={message} message={message} isError />
      ))}
      {snackbar ? (
        <Message key={snackbar.key} message={snackbar.message} isError={snackbar.error} testID="snackbar" />
      ) : null}
    </AboveButtons>
  );
}

/** Stands so far above the window's end, or higher where a button would be covered. */
function AboveButtons({ distance, children }: { distance: number; children: ReactNode }) {
  const windowHeight = useWindowDimensions().height;
  const [height, setHeight] = useState<number>(theme.space.ctaHeight);
  const edge = useFreeEdge(windowHeight - distance, height);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.messages, { bottom: windowHeight - edge }]}
    >
      {children}
    </View>
  );
}

function Message({ message, isError, testID }: { message: string; isError: boolean; testID?: string }) {
  const opacity = useFadeIn();
  useAnnouncement(message);
  return (
    <Animated.View
      testID={testID}
      role="alert"
      aria-live="assertive"
      style={[styles.message, isError && styles.error, { opacity }]}
    >
      <ThemedText color="white">{message}</ThemedText>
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
  message: {
    padding: theme.space.med,
    backgroundColor: theme.colors.dark,
    borderRadius: theme.radii.card,
    boxShadow: theme.shadowFloating,
  },
  error: { backgroundColor: theme.colors.darkestRed },
});
