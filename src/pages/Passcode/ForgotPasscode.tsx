import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { checkPasscodeReset } from '@/state/passcode/passcodeActions';
import type { RootState } from '@/state/rootState';
import { Button } from '@/ui/Button';
import { FormScrollView } from '@/ui/FormScrollView';
import { I18nText } from '@/ui/I18nText';
import { PageContainer } from '@/ui/PageContainer';
import { theme } from '@/ui/theme';

export function ForgotPasscode() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isChecking = useSelector((state: RootState) => state.passcode.loading);
  return (
    <PageContainer>
      <FormScrollView contentContainerStyle={styles.content}>
        <I18nText i18n="forgot_password.header" role="heading" fontSize="h3" fontWeight="bold" />
        <I18nText i18n="forgot_password.explanation" regular />
        <Button
          primary
          size="fullWidth"
          text={t('forgot_password.cta')}
          loading={isChecking}
          clickHandler={() => dispatch(checkPasscodeReset())}
        />
      </FormScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ content: { padding: theme.space.lg, gap: theme.space.med } });
