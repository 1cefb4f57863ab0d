/*
 * Asks whether the drinking was seen, with the fluid texts and icon filled in. The single drink
 * form and the counted drinks form both render it, and each stores the answer in its own form.
 */
import { useTranslation } from 'react-i18next';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { ObservedQuestion } from '../ObservedQuestion';

interface Props {
  observed?: boolean;
  onAnswer(observed: boolean): void;
}

/**
 * The props are spread last, so observed and onAnswer reach ObservedQuestion as the caller gave
 * them.
 */
export function FluidObservedQuestion(props: Props) {
  const { t } = useTranslation();
  return (
    <ObservedQuestion
      title={t('wellbeing_report.fluid_intake.did_you_see_them_drink')}
      description={t('wellbeing_report.fluid_intake.select_observed_or_not')}
      icon={observationIcons.fluid}
      observedLabel={t('wellbeing_report.fluid_intake.observed')}
      notObservedLabel={t('wellbeing_report.fluid_intake.not_observed')}
      {...props}
    />
  );
}
