import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { EmptyState } from '@/ui/EmptyState';
import { SelectorItem } from '@/ui/SelectorItem';
import { ForceCheckInButton, type ForceCheckInButtonProps } from './ForceCheckInButton';
import { geolocationTexts } from './geolocationTexts';
import { Illustration } from './Illustration';

interface Props extends ForceCheckInButtonProps {
  onRetry(): void;
}

export function LocationPermissionRequired({ onRetry, ...force }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <EmptyState
          image={<Illustration name="locationOff" />}
          subtitle={t(geolocationTexts[force.verificationType].noPermission)}
        >
          <SelectorItem
            accessibilityLabel="Retry geo-location fetch"
            textAlign="center"
            onPress={onRetry}
            style={styles.retry}
          >
            {t('global.retry')}
          </SelectorItem>
        </EmptyState>
      </ScrollView>
      <ForceCheckInButton {...force} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
  retry: { alignSelf: 'stretch' },
});
