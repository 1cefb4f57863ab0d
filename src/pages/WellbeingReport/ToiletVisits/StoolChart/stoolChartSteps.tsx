/*
 * Draws the pages on which one toilet visit is described: who was present, urine, bowels and the
 * type of stool. The pages keep no answers themselves but read and write one shared
 * react-hook-form form, so they have to be rendered inside its provider, and an answer given on
 * one page can change another. Control runs from `Presence` to `Urination` to `BowelMovement`.
 * From there a "yes" leads to `BristolStoolChart` if the agency uses the chart, and otherwise the
 * form is submitted at once. The two submitting pages share a button that is disabled while a
 * written note would fit into no record.
 */
import type { ReactNode } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BowelsOpened, BristolStoolFormScore, UrinePassed } from '@/domain/observationAnswers';
import { NoteField } from '@/modules/NoteTaking/NoteField';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { SelectionGrid } from '@/modules/ObservationRecords/SelectionGrid';
import { SelectionItem } from '@/modules/ObservationRecords/SelectionItem';
import { NavigationService } from '@/navigation/navigationService';
import { orvaneFeatureFlagEnabledForAgency } from '@/state/orvaneFeatureFlags/orvaneFeatureFlagsSelectors';
import { OrvaneFeatureFlag } from '@/state/orvaneFeatureFlags/orvaneFeatureFlagsTypes';
import type { RootState } from '@/state/rootState';
import { Button } from '@/ui/buttons/Button';
import { useSubmission } from '@/ui/fields/Form';
import { FormScrollView } from '@/ui/page/FormScrollView';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { ErrorText } from '@/ui/text/ErrorText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { ObservedVisit } from '../ObservedVisit';
import { type StoolChartValues, wouldLoseNote } from './toToiletVisits';

/**
 * `ToiletVisitNavigator` has a constant of the same name with other steps, though its first route
 * is spelled the same. The steps of the stool chart flow have to navigate with this one.
 */
export const ToiletVisitScreen = {
  OBSERVED: 'ToiletVisit-Observed',
  URINATION: 'ToiletVisit-Urination',
  BOWEL: 'ToiletVisit-Bowel',
  BRISTOL_STOOL_CHART: 'ToiletVisit-Bristol',
} as const;

export function Presence() {
  const { setValue } = useFormContext<StoolChartValues>();
  return (
    <ObservedVisit
      observed={useWatch<StoolChartValues, 'was_caregiver_present'>({ name: 'was_caregiver_present' })}
      onAnswer={(observed) => {
        // The answer is stored before the page is left, so it is shown as chosen when the user
        // comes back.
        setValue('was_caregiver_present', observed);
        NavigationService.navigate(ToiletVisitScreen.URINATION);
      }}
    />
  );
}

interface StepProps {
  title: string;
  subtitle?: string;
  /** There are two answers, which stand near the thumb. */
  isYesOrNo?: boolean;
  answers: ReactNode;
  /**
   * On a yes-or-no page it gets a `View` of its own, so the scroll view has one child for it even
   * if it is a fragment with two parts or with none.
   */
  note?: ReactNode;
  button: ReactNode;
}

/**
 * Watches the whole form, because either note and either answer can change the result. With
 * `urine_passed: 'no'`, the note "Would not go" and no answer about the bowels it gives true; a
 * "yes" to either question makes it false again. Without a note it is false, whatever was
 * answered.
 */
const useWouldLoseNote = () => wouldLoseNote(useWatch<StoolChartValues>() as StoolChartValues);

/** A question that can be answered and written about on one page. */
const Step = ({ title, subtitle, isYesOrNo, answers, note, button }: StepProps) => (
  <PageContainer>
    <FormScrollView hasHeader>
      <PageHeading
        showActiveVisitInfo
        title={title}
        subtitle={subtitle ?? null}
        question={isYesOrNo ? { icon: observationIcons.toilet } : undefined}
      />
      {answers}
      {isYesOrNo ? <View>{note}</View> : note}
    </FormScrollView>
    {button}
  </PageContainer>
);

/**
 * The items carry no value besides their key, so the keys must stay the very values that the form
 * stores and `chosen` is compared with. As `name` may be either field, `setValue` wants a value
 * that suits both, hence the cast to the intersection.
 */
function YesOrNo({ name }: { name: 'urine_passed' | 'bowels_opened' }) {
  const { t } = useTranslation();
  const { setValue } = useFormContext<StoolChartValues>();
  const chosen = useWatch<StoolChartValues, typeof name>({ name });
  return (
    <SelectionGrid onItemSelected={(answer) => setValue(name, answer as UrinePassed & BowelsOpened)}>
      <SelectionItem key="yes" squareItem label={t('global.yes')} selected={chosen === 'yes'} />
      <SelectionItem key="no" squareItem label={t('global.no')} selected={chosen === 'no'} />
    </SelectionGrid>
  );
}

/** Filled once there is an answer; who has none may go on all the same. */
const lookOnceAnswered = (answer?: string) => ({ primary: !!answer, secondary: !answer });

/**
 * `answer` changes only the look. Whether the button works depends on the form as a whole, so a
 * note from an earlier page can disable it, while a form with neither answers nor notes can be
 * submitted.
 */
function SubmitButton({ answer }: { answer?: string }) {
  const { t } = useTranslation();
  const { submit } = useSubmission();
  return (
    <Button
      {...lookOnceAnswered(answer)}
      floating
      text={t('wellbeing_report.vital_signs.template_input_button')}
      accessibilityLabel={t('spoken.submit_note')}
      disabled={useWouldLoseNote()}
      clickHandler={() => void submit()}
    />
  );
}

/**
 * The bowel page and the chart page both show this one field, so text begun on one page stands on
 * the other too.
 */
function StoolNote() {
  const { t } = useTranslation();
  return (
    <NoteField name="bowels_note" title={t('wellbeing_report.toilet_visit_observed_bowel_note_title')} />
  );
}

/**
 * The button here is not held back by a note beside a "no": a "yes" on the next page can still
 * give that note a record to go into.
 */
export function Urination() {
  const { t } = useTranslation();
  const answer = useWatch<StoolChartValues, 'urine_passed'>({ name: 'urine_passed' });
  return (
    <Step
      isYesOrNo
      title={t('wellbeing_report.toilet_visit_observed.urine_screen.description')}
      answers={<YesOrNo name="urine_passed" />}
      note={
        <NoteField
          name="urination_note"
          title={t('wellbeing_report.toilet_visit_observed.urine_screen.notes_optional')}
        />
      }
      button={
        <Button
          {...lookOnceAnswered(answer)}
          floating
          text={t('wellbeing_report.toilet_visit_observed.urine_screen.button.navigate.to.stool_screen')}
          accessibilityLabel={t('spoken.submit_note')}
          clickHandler={() => void NavigationService.navigate(ToiletVisitScreen.BOWEL)}
        />
      }
    />
  );
}

const chart = OrvaneFeatureFlag.USE_BRISTOL_STOOL_CHART_FOR_TOILET_VISITS;

/** Its note moves on to the chart where the agency uses one, and back when the answer changes. */
export function BowelMovement() {
  const { t } = useTranslation();
  const usesChart = useSelector((state: RootState) => orvaneFeatureFlagEnabledForAgency(state, chart, false));
  // The values come back in the order of the names. `note` is watched because a text that exists
  // has to stay visible here when the answer is changed from "yes" to "no".
  const [bowelsOpened, note] = useWatch<StoolChartValues, ['bowels_opened', 'bowels_note']>({
    name: ['bowels_opened', 'bowels_note'],
  });
  // Decides both the button and the place of the note. With the chart in use, "yes" hides the note
  // here; "no" or no answer shows it only if the form already has one. Without the chart the note
  // is shown whatever the answer, and the page submits.
  const goesOnToChart = usesChart && bowelsOpened === BowelsOpened.YES;
  // The button is disabled as soon as this is true, but the warning waits for a "no": before that,
  // a "yes" could still give the note its record.
  const wouldLose = useWouldLoseNote();
  return (
    <Step
      isYesOrNo
      title={t('wellbeing_report.toilet_visit_observed_bowel_description')}
      answers={<YesOrNo name="bowels_opened" />}
      note={
        <>
          {usesChart && (goesOnToChart || note === undefined) ? null : <StoolNote />}
          {wouldLose && bowelsOpened === BowelsOpened.NO ? (
            // What was written may stand on another page.
            <ErrorText style={styles.warning}>
              {t('wellbeing_report.toilet_visit_observed.note_without_visit')}
            </ErrorText>
          ) : null}
        </>
      }
      button={
        goesOnToChart ? (
          <Button
            primary
            floating
            text={t('wellbeing_report.toilet_visit_observed.bowel.button.navigate.to.brc_screen')}
            accessibilityLabel={t('spoken.submit_note')}
            clickHandler={() => void NavigationService.navigate(ToiletVisitScreen.BRISTOL_STOOL_CHART)}
          />
        ) : (
          <SubmitButton answer={bowelsOpened} />
        )
      }
    />
  );
}

/**
 * "unknown" is taken out because it is added by hand as the last item, with a label of its own and
 * no description. Each remaining value is also part of an icon name and of two translation keys,
 * so a new value needs all three.
 */
const types = Object.values(BristolStoolFormScore).filter((score) => score !== 'unknown');
const prefix = 'wellbeing_report.toilet_visit_observed.bristol_stool_chart';

/**
 * Choosing a type is optional: without one the button only looks different, and the visit is
 * recorded with its note alone. A chosen type such as `type_4` ends up at the start of that note
 * as "Type 4."
 */
export function BristolStoolChart() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<StoolChartValues>();
  const chosen = useWatch<StoolChartValues, 'bristol_stool_form_score'>({ name: 'bristol_stool_form_score' });
  return (
    <Step
      title={t(`${prefix}_title`)}
      subtitle={t(`${prefix}_description`)}
      answers={
        <SelectionGrid
          onItemSelected={(score) => setValue('bristol_stool_form_score', score as BristolStoolFormScore)}
        >
          {[
            ...types.map((type) => (
              <SelectionItem
                key={type}
                squareItem
                icon={`bristol_stool_chart_${type}`}
                label={t(`${prefix}_${type}`)}
                description={t(`${prefix}_${type}_description`)}
                selected={chosen === type}
              />
            )),
            <SelectionItem
              key="unknown"
              squareItem
              icon="bristol_stool_chart_unknown"
              label={t(`${prefix}_idk`)}
              selected={chosen === 'unknown'}
            />,
          ]}
        </SelectionGrid>
      }
      note={
        <>
          <ThemedText regular fontSize="medium" color="darkGray" style={styles.source}>
            Bristol Stool Form Scale, Lewis and Heaton, 1997
          </ThemedText>
          <StoolNote />
        </>
      }
      button={<SubmitButton answer={chosen} />}
    />
  );
}

const styles = StyleSheet.create({
  warning: { margin: theme.space.med },
  source: { marginHorizontal: theme.space.med, marginBottom: theme.space.sm },
});
