/*
 * Explains what can be done about a forgotten passcode and dispatches checkPasscodeReset from its
 * one button, leaving whatever follows to the store.
 */
import { ScrollView } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { checkPasscodeReset } from '@/state/passcode/passcodeActions';
import type { RootState } from '@/state/rootState';
import { Button } from '@/ui/buttons/Button';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { underButton } from '@/ui/page/underButton';

export function ForgotPasscode() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // The pages that create and ask for a passcode read the same flag, so the button shows itself as
  // loading whenever the store has set it, not just after its own press.
  const isChecking = useSelector((state: RootState) => state.passcode.loading);
  return (
    <PageContainer>
      <ScrollView contentContainerStyle={underButton}>
        <PageHeading title={t('forgot_password.header')} subtitle={t('forgot_password.explanation')} />
      </ScrollView>
      <Button
        primary
        floating
        text={t('forgot_password.cta')}
        loading={isChecking}
        clickHandler={() => dispatch(checkPasscodeReset())}
      />
    </PageContainer>
  );
}
