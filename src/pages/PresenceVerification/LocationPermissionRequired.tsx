/*
 * Tells the carer that the location permission is missing, with a button that tries again and,
 * below the scrolling part, the link that goes on without a position.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/page/EmptyState';
import { ForceCheckInButton, type ForceCheckInButtonProps } from './ForceCheckInButton';
import { geolocationTexts } from './geolocationTexts';
import { Illustration } from './Illustration';

interface Props extends ForceCheckInButtonProps {
  onRetry(): void;
}

/**
 * What remains in force after onRetry is taken out is just what ForceCheckInButton needs;
 * verificationType also picks the explanation.
 */
export function LocationPermissionRequired({ onRetry, ...force }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <EmptyState
          image={<Illustration name="locationOff" />}
          subtitle={t(geolocationTexts[force.verificationType].noPermission)}
        >
          <Button
            primary
            size="fullWidth"
            text={t('global.retry')}
            accessibilityLabel={t('spoken.retry_location')}
            clickHandler={onRetry}
          />
        </EmptyState>
      </ScrollView>
      <ForceCheckInButton {...force} />
    </>
  );
}

/**
 * flexGrow makes the content at least as high as the scroll view, so a short text is centred and a
 * long one can still scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
});
