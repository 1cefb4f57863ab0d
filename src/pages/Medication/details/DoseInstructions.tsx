/*
 * Lays out one prescription as a scrolling page: heading with planned time, notices, then cards of
 * facts with the dose history between them. Values come from the task instance, partly through
 * helpers that turn codes into text, and go to Facts as pairs of title and content. Facts drops
 * pairs without content and renders no card when none are left. The page only displays; recording
 * is up to the screen around it.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { codeableConceptToString } from '@/domain/codeableConcepts';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { describeMaximumDose, describeMinimumInterval } from '@/i18n/texts/doseIntervals';
import { PageHeading } from '@/ui/page/PageHeading';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { underButton } from '@/ui/page/underButton';
import { ReadingText } from '@/ui/text/ReadingText';
import { theme } from '@/ui/theme';
import { describeSites } from '../describeSites';
import { conceptsToText, directionsOf, routeOf } from '../prescription';
import { Facts, missing } from './Facts';
import { MedicationDoseHistory } from './MedicationDoseHistory';
import { PlannedTime } from './PlannedTime';
import { PlanNotice, TooEarlyNotice } from './notices';

interface Props {
  medication: MedicationTaskInstance;
  /**
   * Comes from the parent and is only passed on to PlanNotice.
   */
  isStopped: boolean;
  /** A button lies over the end of the page. */
  hasButton?: boolean;
}

/** What the prescription says, below what was given lately. */
export function DoseInstructions({ medication, isStopped, hasButton = false }: Props) {
  const { t } = useTranslation();
  // Most of these fields may be absent, and their rows then vanish. Directions and dose fall back
  // to the dash in missing instead: with an empty dose_size the row reads "–", whereas without a
  // dose_range its row is gone.
  const { as_needed, communication_requirements, dose_range, dose_size, note, product, reason } = medication;
  const text = 'medication.medication_details';
  // The order puts what is needed for giving the dose first, then what was given lately, then
  // route, sites and limits, and background last. The note is passed as an element, not a string,
  // because InfoItem sets key strings large and bold but renders elements as they are. Facts uses
  // the titles as React keys, so they must differ within one card.
  return (
    <ReadingScrollView contentContainerStyle={[styles.page, hasButton && underButton]}>
      <PageHeading
        showActiveVisitInfo
        title={product.full_name}
        subtitle={<PlannedTime dose={medication}>{t(`${text}.subtitle`)}</PlannedTime>}
      />
      <PlanNotice medications={[medication]} areStopped={isStopped} />
      <TooEarlyNotice medication={medication} />
      <View testID="medication-info-container">
        <Facts
          areKey
          facts={[
            [t(`${text}.directions`), directionsOf(medication) || missing],
            [t(`${text}.dose`), dose_size || missing],
            [t(`${text}.dose_range_additional_details`), dose_range?.text],
            // "Not when the pulse is below 60" belongs to the dose.
            [t(`${text}.additional_information`), note && <ReadingText>{note}</ReadingText>],
          ]}
        />
        <MedicationDoseHistory medications={[medication]} />
        <Facts
          areKey
          facts={[
            [t(`${text}.route`), routeOf(medication)],
            [t(`${text}.sites`), describeSites(medication)],
            [
              t('medication_medication_details.minimum_dose_interval_title'),
              describeMinimumInterval(medication),
            ],
            [t(`${text}.maximum_dose_per_period_title`), describeMaximumDose(medication)],
          ]}
        />
        <Facts
          facts={[
            [t(`${text}.reason`), conceptsToText(reason)],
            [t(`${text}.as_needed`), as_needed && codeableConceptToString(as_needed)],
            [t(`${text}.communication`), communication_requirements],
            [
              t(`${text}.concerns_to_raise_with_prescriber`),
              conceptsToText(medication.concerns_to_raise_with_prescriber),
            ],
          ]}
        />
      </View>
    </ReadingScrollView>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: theme.space.med },
});
