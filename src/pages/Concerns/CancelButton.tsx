/*
 * Shows a close icon that hands the press to the cancel function of the nearest
 * ConcernExitContext; under no provider that is the context's default, which does nothing.
 */
import { useContext } from 'react';
import { useTranslation } from 'react-i18next';
import { IconButton } from '@/ui/buttons/IconButton';
import { ConcernExitContext } from './ConcernExit';

/** The cross in the header of every step. */
export function CancelButton() {
  const { t } = useTranslation();
  const { cancel } = useContext(ConcernExitContext);
  return (
    <IconButton
      icon="Close"
      color="darkGray"
      accessibilityLabel={t('concerns.cancel_button_with_popup.cancel_concern_report')}
      onPress={cancel}
    />
  );
}
