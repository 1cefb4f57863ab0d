/*
 * Shows a spinner and a line of text while the position is being looked for. After two seconds it
 * also offers the way on without a position. The props are not used here but passed whole to that
 * button.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { CenteredContent } from '@/ui/page/CenteredContent';
import { I18nText } from '@/ui/text/I18nText';
import { theme } from '@/ui/theme';
import { ForceCheckInButton, type ForceCheckInButtonProps } from './ForceCheckInButton';

/**
 * Counted from the moment the message appears, so a message that is mounted anew starts the wait
 * again.
 */
const patienceInMs = 2000;

export function FindingYourLocationMessage(props: ForceCheckInButtonProps) {
  const [isOverdue, setIsOverdue] = useState(false);
  // The cleanup stops the timer when a position arrives earlier and the message goes, so no state
  // is set after that.
  useEffect(() => {
    const timer = setTimeout(() => setIsOverdue(true), patienceInMs);
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      <CenteredContent style={styles.message}>
        <LoadingIndicator size="large" />
        <I18nText
          i18n="presence_verification.geolocation.checking_location"
          textAlign="center"
          aria-live="polite"
        />
      </CenteredContent>
      {isOverdue ? (
        <View style={styles.force}>
          <ForceCheckInButton {...props} />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  message: { gap: theme.space.med, padding: theme.space.lg },
  // Over the page, so that the message stays where it is.
  force: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
