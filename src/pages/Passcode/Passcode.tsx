import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { NavigationService } from '@/navigation/navigationService';
import { useBackButton } from '@/services/phone/useBackButton';
import type { RootState } from '@/state/rootState';
import { isLockedOut } from '@/state/user/userSelectors';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { theme } from '@/ui/theme';
import { CreatingPasscode } from './CreatingPasscode';
import { PasscodeScreen } from './PasscodeScreen';
import { RequiringPasscode } from './RequiringPasscode';

/** Laid over the defaults of the stack. */
export const screenOptions: NativeStackNavigationOptions = {
  headerLeft: () => null,
  gestureEnabled: false,
  animation: 'none',
};

function ForgotButton({ onPress }: { onPress(): void }) {
  const { t } = useTranslation();
  return (
    <LinkButton
      noUnderline
      text={t('passcode_screen.forgot_passcode_button.forgot')}
      accessibilityLabel={t('spoken.forgot_passcode')}
      clickHandler={onPress}
      style={styles.forgot}
    />
  );
}

const openClosedAccount = () => void NavigationService.navigate('App');

/** Locks the app until the passcode is entered, or created. */
export function Passcode({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  // The page that has created the passcode says so before it goes.
  const isCreating = useSelector(
    ({ passcode }: RootState) => !passcode.hasPasscodeSet || passcode.result === 'created',
  );

  // There the carer may only log out without it.
  const isOverClosedAccount = useSelector(isLockedOut);

  useLayoutEffect(() => {
    const openForgotten = () => navigation.navigate(PasscodeScreen.FORGOT_PASSCODE);
    navigation.setOptions({
      headerLeft: () => (isOverClosedAccount ? <HeaderBackButton onPress={openClosedAccount} /> : null),
      headerRight: isCreating ? undefined : () => <ForgotButton onPress={openForgotten} />,
    });
  }, [isCreating, isOverClosedAccount, navigation]);

  useBackButton(() => isOverClosedAccount && openClosedAccount());

  return isCreating ? <CreatingPasscode /> : <RequiringPasscode />;
}

// It ends where the texts of other pages do.
const styles = StyleSheet.create({ forgot: { paddingHorizontal: theme.space.xs } });
