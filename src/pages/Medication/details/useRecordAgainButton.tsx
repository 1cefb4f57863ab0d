import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { HeaderNextButton } from '@/ui/header/HeaderNextButton';

/** In the header of a page about doses that have their record. */
export function useRecordAgainButton(onPress: () => void) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const press = useEffectEvent(onPress);
  useLayoutEffect(() => {
    const button = () => (
      <HeaderNextButton
        testID="medication-re-administer-button"
        text={t('medication.record_again.action')}
        onPress={() => press()}
      />
    );
    navigation.setOptions({ headerRight: button });
  }, [navigation, t]);
}
