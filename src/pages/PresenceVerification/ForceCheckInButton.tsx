import { useTranslation } from 'react-i18next';
import type { VerificationType } from '@/state/visit/presenceVerificationSelectors';
import { Card } from '@/ui/Card';
import { LinkButton } from '@/ui/LinkButton';
import { geolocationTexts } from './geolocationTexts';

export interface ForceCheckInButtonProps {
  verificationType: VerificationType;
  onForce(): void;
}

/** The way on without a position. */
export function ForceCheckInButton({ verificationType, onForce }: ForceCheckInButtonProps) {
  const { t } = useTranslation();
  return (
    <Card backgroundColor="transparent">
      <LinkButton
        text={t(geolocationTexts[verificationType].force)}
        accessibilityLabel="Force geo check-in"
        color="darkPurple"
        clickHandler={onForce}
      />
    </Card>
  );
}
