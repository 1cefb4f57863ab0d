/*
 * Draws the link that lets the carer go on without a position, worded for the given kind of
 * verification, and leaves the act itself to onForce.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { VerificationType } from '@/state/visit/presenceVerificationSelectors';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { theme } from '@/ui/theme';
import { geolocationTexts } from './geolocationTexts';

/**
 * Exported because the messages that contain the link take the same props and pass them through.
 */
export interface ForceCheckInButtonProps {
  /**
   * Also the key into geolocationTexts, so each kind of verification needs an entry with a force
   * text there.
   */
  verificationType: VerificationType;
  onForce(): void;
}

/** The way on without a position. */
export function ForceCheckInButton({ verificationType, onForce }: ForceCheckInButtonProps) {
  const { t } = useTranslation();
  return (
    <LinkButton
      text={t(geolocationTexts[verificationType].force)}
      accessibilityLabel={t('spoken.force_check_in')}
      clickHandler={onForce}
      style={styles.link}
    />
  );
}

const styles = StyleSheet.create({ link: { margin: theme.space.med } });
