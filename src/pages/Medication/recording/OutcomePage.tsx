/*
 * Asks what became of the dose and leads to the page that fits the answer, for single doses and
 * packs alike. The caller decides through `valueOf` what the form stores, so a pack can keep a
 * value per medicine. The wrapper `asynchronousForm` supplies a setter that resolves only when the
 * form really holds a value. Three values are written one after the other, and navigation follows
 * only if all of them arrived.
 */
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import type { DoseOutcome } from '@/domain/medication';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { NavigationService } from '@/navigation/navigationService';
import { captureException } from '@/services/vendors/errorReporting';
import { useScreenView } from '@/services/vendors/useScreenView';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { AnswerList } from '@/ui/fields/AnswerList';
import { SelectorItem } from '@/ui/fields/SelectorItem';
import { QuestionPage } from '@/ui/page/QuestionPage';
import { useFetchNewest } from '../useFetchNewest';
import { asynchronousForm, type AsynchronousFormProps } from './asynchronousForm';
import { useDose } from './doseContext';
import { DoseInHand } from './DoseInHand';
import { DoseStep } from './doseSteps';
import { useAnswer } from './useAnswer';

/**
 * Each answer with the outcome to store and the step that follows it. The order of the keys is the
 * order of the answers on the page.
 */
const outcomes = {
  fully_taken: ['regular_medication_taken', DoseStep.FULLY_ADMINISTERED_NOTES],
  partially_taken: ['regular_medication_partially_taken', DoseStep.NOT_FULLY_ADMINISTERED_REASONS],
  not_taken: ['regular_medication_not_taken', DoseStep.NOT_FULLY_ADMINISTERED_REASONS],
  not_observed: ['regular_medication_not_observed', DoseStep.NOT_OBSERVED_REASONS],
} as const satisfies Record<string, [DoseOutcome, string]>;

interface Props {
  title: string;
  /** The family of the answers' texts. */
  texts: 'outcome_selection' | 'blister_outcome_selection';
  /** Whose outcome the answers tell to a screen reader: "Medication fully taken". */
  subject: 'medication' | 'blister';
  /** What the form's field `administered` holds then. */
  valueOf(outcome: DoseOutcome): unknown;
  /** As product analytics calls the choice of "fully taken". */
  eventOf(words: string): string;
  /** What follows instead of the question for the reason; null where nobody can have taken a part. */
  afterPartiallyTaken?: string | null;
}

/** The first question of a record. It leads on only with the answer in the form. */
export const OutcomePage = asynchronousForm(function OutcomePage({
  title,
  texts,
  subject,
  valueOf,
  eventOf,
  afterPartiallyTaken,
  setFieldValue,
  loading,
}: Props & AsynchronousFormProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { about, medications, track } = useDose();
  const fetchNewest = useFetchNewest(about.care_recipient_id);
  useScreenView('Record Dose - View Medication Administering Options - Medication Management', () => about);

  const beginAnswer = useAnswer();
  // Waits for each field in turn. A field that does not take its value within ten seconds makes
  // the setter throw, and the carer stays on this page with an error message and can choose again.
  const choose = async (name: keyof typeof outcomes, words: string) => {
    const [outcome, reasonOrNote] = outcomes[name];
    const endAnswer = beginAnswer();
    try {
      await setFieldValue('administered', valueOf(outcome));
      await setFieldValue('answeredAt', new Date().toISOString());
      // The size as planned, taken from the first medicine. DoseInHand shows it from the form on
      // later pages, and leaves it out when there are several medicines.
      await setFieldValue('dose_size', medications[0]?.dose_size);
      endAnswer();
    } catch (error) {
      const message = t(`medication.${texts}.error_message`);
      dispatch(showSnackbar({ message, error: true }));
      captureException(error, { visit_id: about.visit_id, administered: outcome });
      return;
    }
    // Starts only after the answer is held, and is not waited for, so a slow fetch does not delay
    // the next page.
    fetchNewest();
    track(eventOf(words));
    // Without `afterPartiallyTaken` a partly taken dose goes to the reasons like one not taken.
    // For a pack it opens the choice of medicines first, which then replaces the outcome stored
    // here.
    NavigationService.navigate((name === 'partially_taken' && afterPartiallyTaken) || reasonOrNote);
  };

  const names = Object.keys(outcomes) as (keyof typeof outcomes)[];
  // Only null removes the answer; undefined keeps it, which is the case for a single dose.
  const possible = names.filter((name) => name !== 'partially_taken' || afterPartiallyTaken !== null);
  const answers = possible.map((name) => {
    // Replaces the first underscore, and no key has more than one: `fully_taken` becomes "fully
    // taken", which `eventOf` then capitalises for tracking.
    const words = name.replace('_', ' ');
    const text = t(`medication.${texts}.${name}`);
    return (
      <SelectorItem
        key={name}
        accessibilityLabel={t(`spoken.outcome.${subject}`, { outcome: text.toLocaleLowerCase() })}
        onPress={() => void choose(name, words)}
      >
        {text}
      </SelectorItem>
    );
  });

  // The indicator takes the place of the answers, so no second one can be chosen while a value is
  // on its way.
  return (
    <QuestionPage
      title={title}
      subtitle={<DoseInHand>{t(`medication.${texts}.subtitle`)}</DoseInHand>}
      question={{ icon: observationIcons.medication }}
    >
      <AnswerList>{loading ? <LoadingIndicator size="large" /> : answers}</AnswerList>
    </QuestionPage>
  );
});
