/*
 * Holds the two steps of the medication answer: choosing whether the regular medicines were taken,
 * then writing a note. Both work on the form that MedicationTakenNavigator provides. The choice is
 * stored before the note step opens, because that step reads it to decide whether a note is
 * required.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';
import { useFollowUps } from '@/modules/NoteTaking/useFollowUps';
import { ItemSelectionScreen } from '@/modules/ObservationRecords/ItemSelectionScreen';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { SelectionItem } from '@/modules/ObservationRecords/SelectionItem';
import { NavigationService } from '@/navigation/navigationService';
import { MedicationTakenScreen, type MedicationValues } from './medicationForm';

/**
 * Serves as the key of the first item; choose treats this key as taken and every other key as not
 * taken.
 */
const taken = 'regular_taken';

export function RegularTakenSelection() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<MedicationValues>();
  const follow = useFollowUps('note');
  // Undefined until a choice is made, and the strict comparisons below then mark neither item.
  const isTaken = useWatch<MedicationValues, 'regular_taken'>({ name: 'regular_taken' });
  const choose = (key: string) => {
    // Gets the earlier and the new answer as strings: on a first choice of taken these are
    // "undefined" and "true".
    follow(String(isTaken), String(key === taken));
    setValue('regular_taken', key === taken);
    NavigationService.navigate(MedicationTakenScreen.NoteTaking);
  };
  return (
    <ItemSelectionScreen
      title={t('wellbeing_report.medication_taken.medication_taken_during_visit_query')}
      description={t('wellbeing_report.medication_taken.select_option')}
      icon={observationIcons.medication}
      onItemSelected={choose}
    >
      <SelectionItem
        key={taken}
        squareItem
        icon="regularTaken"
        label={t('wellbeing_report.report_section.regular_medication_taken')}
        selected={isTaken === true}
      />
      <SelectionItem
        key="regular_not_taken"
        squareItem
        icon="regularNotTaken"
        label={t('wellbeing_report.report_section.regular_medication_not_taken')}
        selected={isTaken === false}
      />
    </ItemSelectionScreen>
  );
}

/** Whoever has not taken the medicines, or took others, has a reason. */
export function MedicationTakenNote() {
  const { t } = useTranslation();
  const { getValues } = useFormContext<MedicationValues>();
  // With regular_taken true and additional_taken undefined, required comes out undefined, so it
  // counts as not set.
  const { regular_taken, additional_taken } = getValues();
  return (
    <NoteTakingScreen
      required={!regular_taken || additional_taken}
      heading={{
        title: t('wellbeing_report.note_taking_screen.anything_else'),
        subtitle: t('wellbeing_report.medication_taken.add_extra_details'),
      }}
      buttonTitle="wellbeing_report.medication_taken.add_medication"
    />
  );
}
