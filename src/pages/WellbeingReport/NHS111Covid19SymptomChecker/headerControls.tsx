/*
 * Provides the header buttons of the checker screen, both driven by the error flag and by whether
 * the form has been started. Cancel leaves for the report, after a question if there is something
 * to lose. Submit appears only for a started form without an error, and leads to the note screen.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useAsk } from '@/modules/Questions/useAsk';
import { NavigationService } from '@/navigation/navigationService';
import { closeWithoutAsking } from '@/services/phone/openForms';
import { getHasError, getHasStartedForm } from '@/state/nhsWebView/nhsWebViewSelectors';
import { HeaderNextButton } from '@/ui/header/HeaderNextButton';
import { useOnlyWayBack } from '@/ui/header/useOnlyWayBack';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { WellbeingStackScreen } from '../reportRoutes';
import { checkerRoutes } from './checkerRoutes';

const leave = () =>
  closeWithoutAsking(() => void NavigationService.navigate(WellbeingStackScreen.ReportPage));

function Cancel() {
  const ask = useAsk();
  const hasStarted = useSelector(getHasStartedForm);
  const cancel = () => {
    if (!hasStarted) {
      leave();
      return;
    }
    // The roles are turned round here: confirming stays in the form, and dismissing is what leaves
    // it.
    ask({
      title: 'Are you sure you want to cancel?',
      subtitle: 'Any information you have entered in the form will be lost',
      confirmText: 'Go back to form',
      dismissText: 'Cancel form',
      onDismiss: leave,
    });
  };
  // The same function handles the way back and the button, so both ask the same question.
  useOnlyWayBack(cancel);
  return (
    <Touchable
      aria-label="Cancel reporting Covid-19 symptoms"
      control="back"
      onPress={cancel}
      style={styles.cancel}
    >
      <ThemedText fontWeight="bold" color="darkPurple">
        Cancel
      </ThemedText>
    </Touchable>
  );
}

/**
 * Hooks can't be skipped within a component, so the check stands outside: on an error `Cancel` is
 * not mounted and its hold on the way back goes with it.
 */
export const CancelButton = () => (useSelector(getHasError) ? null : <Cancel />);

export function SubmitButton() {
  const ask = useAsk();
  const hasError = useSelector(getHasError);
  const hasStarted = useSelector(getHasStartedForm);
  if (hasError || !hasStarted) return null;
  const submit = () =>
    ask({
      title: 'Are you sure you have completed the NHS coronavirus symptoms form?',
      confirmText: 'Yes, submit',
      dismissText: 'Not yet',
      // Nothing is recorded yet; that happens when the form is submitted.
      onConfirm: () => void NavigationService.navigate(checkerRoutes.note),
    });
  return <HeaderNextButton text="Submit" accessibilityLabel="Submit Covid-19 symptoms" onPress={submit} />;
}

const styles = StyleSheet.create({
  cancel: {
    minWidth: theme.touchTarget,
    minHeight: theme.touchTarget,
    justifyContent: 'center',
    paddingHorizontal: theme.space.xs,
  },
});
