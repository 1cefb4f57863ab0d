/*
 * Asks whether the visit to the toilet was observed, adding this section's wording and icon to the
 * shared yes-or-no question.
 */
import { useTranslation } from 'react-i18next';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { ObservedQuestion } from '../ObservedQuestion';

interface Props {
  /**
   * Undefined until answered, which is not the same as false, the answer No.
   */
  observed?: boolean;
  /**
   * The answer is kept by the caller, which passes it back in as `observed`.
   */
  onAnswer(observed: boolean): void;
}

/** Both forms for a visit to the toilet begin with this. */
export function ObservedVisit(props: Props) {
  const { t } = useTranslation();
  return (
    <ObservedQuestion
      title={t('wellbeing_report.toilet_visit_observed.did_you_observe_toilet_visit')}
      description={t('wellbeing_report.toilet_visit_observed.did_you_observe_toilet_visit_description')}
      icon={observationIcons.toilet}
      observedLabel={t('global.yes')}
      notObservedLabel={t('global.no')}
      {...props}
    />
  );
}
