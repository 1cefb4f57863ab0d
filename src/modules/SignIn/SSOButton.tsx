/*
 * Draws the single sign-on button; whoever places it decides on the text, the press and the two
 * states.
 */
import { useTranslation } from 'react-i18next';
import type { TranslationKey } from '@/i18n/i18n';
import { Button } from '@/ui/buttons/Button';

interface Props {
  /**
   * A key, translated here. The accessibility label stays the same whatever key is given.
   */
  text: TranslationKey;
  onPress(): void;
  loading?: boolean;
  disabled?: boolean;
}

export function SSOButton({ text, onPress, loading, disabled }: Props) {
  const { t } = useTranslation();
  return (
    <Button
      secondary
      size="fullWidth"
      text={t(text)}
      accessibilityLabel={t('login.log_in_with_azure')}
      clickHandler={onPress}
      loading={loading}
      disabled={disabled}
      testID="sso-button"
    />
  );
}
