/*
 * Builds the screens that come after the outcome of a dose: a reason and then a note, or a note
 * alone for a dose that was fully taken. Two factories make the components from text keys and
 * reason codes, and the map at the end registers them under the step names that navigation uses.
 * What is chosen goes into the surrounding form, while the shared dose context says which dose the
 * screens are about.
 */
import type { ComponentType } from 'react';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { MedicationNotFullyAdministeredReasons, MedicationNotObservedReasons } from '@/domain/medication';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';
import { NavigationService } from '@/navigation/navigationService';
import { useScreenView } from '@/services/vendors/useScreenView';
import { AnswerList } from '@/ui/fields/AnswerList';
import { SelectorItem } from '@/ui/fields/SelectorItem';
import { QuestionPage } from '@/ui/page/QuestionPage';
import { nameOfReason } from '../describeReason';
import { useDose } from './doseContext';
import { DoseInHand } from './DoseInHand';
import { useAnswer } from './useAnswer';

/** The steps that follow once the carer has said what became of a dose, or of a pack. */
export const DoseStep = {
  NOT_FULLY_ADMINISTERED_REASONS: 'NotFullyAdministeredReasons',
  NOT_FULLY_ADMINISTERED_NOTES: 'NotFullyAdministeredNotes',
  NOT_OBSERVED_REASONS: 'NotObservedReasons',
  NOT_OBSERVED_NOTES: 'NotObservedNotes',
  FULLY_ADMINISTERED_NOTES: 'FullyAdministeredNotes',
} as const;

interface Reasons {
  texts: 'not_administered' | 'not_observed';
  /**
   * These are the values that go into the form and into tracking. The text on screen is looked up
   * from them.
   */
  codes: readonly string[];
  /** Of the form. */
  field: 'medication_failure_reason' | 'reason';
  next: string;
}

/**
 * Called once for each step while the module loads, so each component keeps its identity. If it
 * were called during a render, React would take the result for a new component and mount the
 * screen afresh.
 */
const reasonScreen = ({ texts, codes, field, next }: Reasons) =>
  function DoseReasons() {
    const { t } = useTranslation();
    const { setValue } = useFormContext();
    const { about, track } = useDose();
    useScreenView('Record Dose - View Reason Code - Medication Management', () => about);
    const beginAnswer = useAnswer();
    const choose = (code: string) => {
      track('Record Dose - Submit Reason Code', { medication_reason_code: code });
      // The order matters: the form is read before the reason is set and again afterwards, so that
      // the note can follow a changed answer. If it were begun after setValue, both readings would
      // be equal.
      const endAnswer = beginAnswer();
      setValue(field, code);
      endAnswer();
      NavigationService.navigate(next);
    };
    // One answer, the outcome, has been given by now. The note screens pass 2, because the reason
    // has been added.
    return (
      <QuestionPage
        title={t(`medication.${texts}.title`)}
        subtitle={<DoseInHand answered={1}>{t(`medication.${texts}.subtitle`)}</DoseInHand>}
        question={{}}
      >
        <AnswerList>
          {codes.map((code) => {
            const reason = nameOfReason(texts, code);
            return (
              <SelectorItem
                key={code}
                accessibilityLabel={t(`spoken.reason.${texts}`, { reason: reason.toLocaleLowerCase() })}
                onPress={() => choose(code)}
              >
                {reason}
              </SelectorItem>
            );
          })}
        </AnswerList>
      </QuestionPage>
    );
  };

const noteScreen = (texts: 'fully_administered' | 'not_administered' | 'not_observed', required = false) =>
  function DoseNotes() {
    const { t } = useTranslation();
    const { about } = useDose();
    useScreenView('Record Dose - View Notes - Medication Management', () => about);
    return (
      <NoteTakingScreen
        required={required}
        buttonTitle={`medication.${texts}.add_notes`}
        heading={{
          title: t(`medication.${texts}.notes_title`),
          subtitle: <DoseInHand answered={2}>{t(`medication.${texts}.notes_subtitle`)}</DoseInHand>,
        }}
      />
    );
  };

/**
 * Only the note on a dose that was not fully taken is marked as required. The reasons for it are
 * already a list of codes, while those for a dose nobody observed are the keys of an object.
 */
export const doseSteps: Record<string, ComponentType> = {
  [DoseStep.NOT_FULLY_ADMINISTERED_REASONS]: reasonScreen({
    texts: 'not_administered',
    codes: MedicationNotFullyAdministeredReasons,
    field: 'medication_failure_reason',
    next: DoseStep.NOT_FULLY_ADMINISTERED_NOTES,
  }),
  [DoseStep.NOT_FULLY_ADMINISTERED_NOTES]: noteScreen('not_administered', true),
  [DoseStep.NOT_OBSERVED_REASONS]: reasonScreen({
    texts: 'not_observed',
    codes: Object.keys(MedicationNotObservedReasons),
    field: 'reason',
    next: DoseStep.NOT_OBSERVED_NOTES,
  }),
  [DoseStep.NOT_OBSERVED_NOTES]: noteScreen('not_observed'),
  [DoseStep.FULLY_ADMINISTERED_NOTES]: noteScreen('fully_administered'),
};
