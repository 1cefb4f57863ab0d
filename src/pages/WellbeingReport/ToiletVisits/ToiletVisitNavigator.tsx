/*
 * Asks whether the visit was observed, how often urine was passed and bowels were opened, and for
 * a note, then turns the answers into records. `toiletFlow` supplies the form, the navigator and
 * the submission; the steps here only fill the shared values and move on to the next route.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { NavigationService } from '@/navigation/navigationService';
import { SelectQuantityScreen } from '../SelectQuantityScreen';
import { AddNotes } from './AddNotes';
import { ObservedVisit } from './ObservedVisit';
import { toiletFlow } from './toiletFlow';

const ToiletVisitScreen = {
  OBSERVED: 'ToiletVisit-Observed',
  SELECT_QUANTITY: 'ToiletVisit-SelectQuantity',
  NOTE: 'ToiletVisit-Note',
} as const;

/**
 * `observed` stays undefined until it is answered, so the first page can start without a choice.
 * The counts start at zero and the note as empty text.
 */
interface Values {
  observed?: boolean;
  visit_counts: { urine: number; bowel: number };
  note: string;
}

function Observed() {
  const { setValue } = useFormContext<Values>();
  return (
    <ObservedVisit
      observed={useWatch<Values, 'observed'>({ name: 'observed' })}
      onAnswer={(observed) => {
        // Stored before moving on, so the choice is still marked on the way back.
        setValue('observed', observed);
        NavigationService.navigate(ToiletVisitScreen.SELECT_QUANTITY);
      }}
    />
  );
}

function SelectQuantity() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<Values>();
  return (
    <SelectQuantityScreen
      headerTitle={t('wellbeing_report.toilet_visit_quantity.how_many_times')}
      headerDescription={t('wellbeing_report.toilet_visit_quantity.how_many_times_description')}
      buttonTitle={t('wellbeing_report.toilet_visit_quantity.add_toilet_observations')}
      submitAccessibilityLabel={t('spoken.add_toilets')}
      items={[
        {
          key: 'urine',
          icon: observationIcons.urine,
          label: t('wellbeing_report.toilet_visit_quantity.urine_passed'),
        },
        {
          key: 'bowel',
          icon: observationIcons.bowel,
          label: t('wellbeing_report.toilet_visit_quantity.bowels_opened'),
        },
      ]}
      onChange={(counts) => setValue('visit_counts', counts)}
      onComplete={() => void NavigationService.navigate(ToiletVisitScreen.NOTE)}
    />
  );
}

/** How often, of each kind: a record for every kind that was counted. */
export const ToiletVisitNavigator = toiletFlow<Values>({
  initialValues: { visit_counts: { urine: 0, bowel: 0 }, note: '' },
  steps: {
    [ToiletVisitScreen.OBSERVED]: Observed,
    [ToiletVisitScreen.SELECT_QUANTITY]: SelectQuantity,
    [ToiletVisitScreen.NOTE]: AddNotes,
  },
  // Urine comes before bowel, and a kind with a count of zero is left out. Counts of 2 and 0 give
  // one urine record with `visit_count` 2; counts of 2 and 1 give two records, each with the same
  // note. If both are zero the list is empty, and `toiletFlow` shows a message instead of
  // recording. An unanswered `observed` is recorded as false.
  toObservations: ({ observed = false, visit_counts, note }) =>
    (['urine', 'bowel'] as const)
      .filter((visit_type) => visit_counts[visit_type] > 0)
      .map((visit_type) => ({
        event_type: 'toilet_visit_recorded',
        observed,
        visit_type,
        visit_count: visit_counts[visit_type],
        note,
      })),
});
