/*
 * Puts a button into the header of the current screen, worded by whether any of the doses has a
 * record. The press itself is left to the caller.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { HeaderNextButton } from '@/ui/header/HeaderNextButton';
import { haveRecord } from './useRecordAgain';

/** In the header of a page about doses that are over. Some may never have been recorded. */
export function useRecordAgainButton(doses: readonly MedicationTaskInstance[], onPress: () => void) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Calls the latest `onPress` without making it a dependency, so a new callback with each render
  // does not set the header again.
  const press = useEffectEvent(onPress);
  const text = t(
    haveRecord(doses) ? 'medication.record_again.action' : 'medication.medication_details.record_dose',
  );
  // A layout effect sets the button before the screen is painted, so the header does not appear
  // without it first.
  useLayoutEffect(() => {
    const button = () => (
      <HeaderNextButton testID="medication-re-administer-button" text={text} onPress={() => press()} />
    );
    navigation.setOptions({ headerRight: button });
  }, [navigation, text]);
}
