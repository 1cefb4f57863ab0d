/*
 * Holds the form, the nested screens and the submission that single doses and blister packs share.
 * The caller passes its first screens and a function that turns form values into observations; the
 * common steps for reason and note are added behind them. The dose travels by context, the answers
 * by the form, so each screen can read both without route params. On submission the observations
 * are built, confirmed, checked against the ongoing visit, stored, and then the carer is led back
 * to where the record was opened.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useContext, type ComponentType } from 'react';
import { useWatch, type DefaultValues } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { EventType } from '@/domain/eventTypes';
import { VisitOnScreen } from '@/modules/ObservationRecords/VisitOnScreen';
import { useAskBeforeLeaving } from '@/modules/Questions/useAskBeforeLeaving';
import { NavigationService } from '@/navigation/navigationService';
import { closeWithoutAsking } from '@/services/phone/openForms';
import { VisitIdContext } from '@/services/vendors/useScreenView';
import type { RootState } from '@/state/rootState';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import { addObservations, type Observation } from '@/state/visit/visitActions';
import { getOngoingVisitOf } from '@/state/visit/visitSelectors';
import { Form, useSubmission } from '@/ui/fields/Form';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import { type Dose, DoseContext, useDose } from './doseContext';
import type { DoseValues } from './doseEvents';
import { doseSteps } from './doseSteps';
import { useAskAboutDose } from './useAskAboutDose';
import { useOriginMedicationScreen } from './useOriginMedicationScreen';

interface FormProps<Values extends DoseValues> {
  initialValues: DefaultValues<Values>;
  /** What comes before the reason and the note; the first screen first. */
  screens: Record<string, ComponentType>;
  /** None as long as nobody has said what became of the dose. */
  createObservations(values: Values): Observation[];
}

const Stack = createNativeStackNavigator();

/**
 * Has to be rendered inside the form, as it reads both the note and the submission state from it.
 * Only a written note makes leaving worth a question, and no longer once the record is submitted.
 */
function DoseScreens({ screens }: { screens: Record<string, ComponentType> }) {
  // What was only chosen takes a tap; the dose stays on the list.
  const note = useWatch<DoseValues>({ name: 'note' });
  const { isSubmitted } = useSubmission();
  useAskBeforeLeaving(!!note && !isSubmitted);
  return (
    <Stack.Navigator screenOptions={defaultNestedScreenOptions}>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}

function DoseForm<Values extends DoseValues>({
  initialValues,
  screens,
  createObservations,
}: FormProps<Values>) {
  const { t } = useTranslation();
  // The store itself instead of a selector: the state is read at the moment of submitting, and
  // changes to it do not render the form again.
  const { dispatch, getState } = useStore<RootState>();
  const visitId = useContext(VisitIdContext) ?? undefined;
  const { name, medications, about, track } = useDose();
  const getOrigin = useOriginMedicationScreen(about.care_recipient_id ?? '');
  const mayRecord = useAskAboutDose();

  // Call this only with a list that is not empty, because `every` is true of an empty one and
  // would report a dose as fully taken. A pack with mixed outcomes matches neither event.
  const trackSubmission = ({ note }: Values, observations: Observation[]) => {
    const are = (type: string) => observations.every(({ event_type }) => event_type === type);
    if (note) track('Record Dose - Submit Notes');
    if (are(EventType.regular_medication_taken)) track('Record Dose - Submit Fully Taken');
    if (are(EventType.regular_medication_not_observed) && medications[0]?.type !== 'BLISTER')
      track('Record Dose - Submit Not Observed');
  };

  // Returns false when nothing was recorded, and true once the observations have been dispatched.
  const submit = async (values: Values) => {
    const observations = createObservations(values);
    if (!(await mayRecord(observations))) return false;
    // Read only after the wait for `mayRecord`, since the visit may have ended or changed while
    // the carer was being asked.
    const visit = getOngoingVisitOf(getState(), about.care_recipient_id);
    // Three cases stop here with an error message: no outcome was given, no visit is ongoing for
    // the care recipient, or the ongoing one has another id than the visit this record was opened
    // in.
    if (!observations.length || !visit || visit.visitId !== visitId) {
      const message = t('medication.record_dose.error_message');
      dispatch(showSnackbar({ message, error: true }));
      return false;
    }
    trackSubmission(values, observations);
    dispatch(addObservations(observations, visitId));
    // The message may still stand when the next medicine is opened.
    dispatch(showSnackbar({ message: `${name}\n${t('medication.record_dose.dose_recorded')}` }));
    // The way back is worked out only now, after the observations are stored. The navigation goes
    // through `closeWithoutAsking` because `submit` has not returned yet, so the form does not
    // count on its result here.
    const [screen, params] = getOrigin();
    closeWithoutAsking(() => void NavigationService.navigate(screen, params));
    return true;
  };

  // Object spread keeps the order of keys, and a stack opens on its first screen. The caller's
  // screens therefore have to come before `doseSteps`; the other way round the record would begin
  // with a later step.
  return (
    <Form<Values>
      isWorthAsking={({ note }) => !!note}
      subject={name}
      initialValues={initialValues}
      onSubmit={submit}
    >
      <DoseScreens screens={{ ...screens, ...doseSteps }} />
    </Form>
  );
}

/** Records what became of a dose, or of a pack, in the visit that is active when it opens, and in no other. */
export const DoseFlow = <Values extends DoseValues>({
  medicine,
  medications,
  ...form
}: FormProps<Values> & Dose) => (
  <VisitOnScreen>
    <DoseContext value={{ medicine, medications }}>
      <DoseForm {...form} />
    </DoseContext>
  </VisitOnScreen>
);
