/*
 * Runs the whole concern report: a stack of steps inside one form, whose submission records an
 * observation for the visit. ConcernForm fixes the rights and the starting values when it opens,
 * and the steps below read them through context and form. Since the Form surrounds the navigator,
 * answers outlive the single screens and submit receives them together. After that the event is
 * dispatched, the analytics are told and the carer is taken out of the flow.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { useContext, useState, type ComponentType } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { EventType } from '@/domain/eventTypes';
import { SettingType } from '@/domain/settings';
import { localTimestamp } from '@/i18n/times/agencyTimes';
import { VisitOnScreen } from '@/modules/ObservationRecords/VisitOnScreen';
import AnalyticsService from '@/services/vendors/analytics';
import { CareRecipientIdContext, VisitIdContext } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getCareRecipientSettingValue } from '@/state/careRecipientSettings/careRecipientSettingsSelectors';
import type { RootState } from '@/state/rootState';
import { addObservation } from '@/state/visit/visitActions';
import { Form } from '@/ui/fields/Form';
import { defaultNestedScreenOptions, getHeaderTitleOptions, withoutHeader } from '@/ui/header/headerOptions';
import * as accident from './accidentSteps';
import { ConcernBodyMap } from './ConcernBodyMap';
import { ConcernScreen as Screen, toConcern, type ConcernValues } from './concernForm';
import { ConcernRightsContext, getConcernRights } from './concernRights';
import { DateOfAccident } from './DateOfAccident';
import { IndividualsInvolved } from './IndividualsInvolved';
import { LocateBodySite } from './LocateBodySite';
import { ConcernNote, OldSeveritySelection } from './plainSteps';
import * as shared from './sharedSteps';
import { BackToVisit, CancelButton, leaveConcern } from './waysOut';

const Stack = createNativeStackNavigator();

/**
 * The steps that share the plain header with title and cancel button. Those with other options or
 * another component type stand separately in ConcernStack. A name that a step navigates to has to
 * be registered in one of the two places.
 */
const steps: Record<string, ComponentType> = {
  [Screen.TYPE_DESCRIPTION]: shared.ConcernTypeDescription,
  [Screen.SEVERITY_SELECTION]: shared.SeveritySelection,
  [Screen.PRIVACY_SELECTION]: shared.PrivacySelection,
  [Screen.CONCERN_WHAT_HAPPENED]: accident.ConcernWhatHappened,
  [Screen.CONCERN_BEFORE]: accident.ConcernBefore,
  [Screen.CONCERN_DESCRIBE]: accident.ConcernDescribe,
  [Screen.CONCERN_AFTER]: accident.ConcernAfter,
  [Screen.CONCERN_ACTIONS]: accident.ConcernActions,
  [Screen.INDIVIDUALS_INVOLVED]: IndividualsInvolved,
  [Screen.DATE_OF_ACCIDENT]: DateOfAccident,
  [Screen.ACCIDENT_LOCATION]: accident.AccidentLocation,
  [Screen.BODY_MAP]: ConcernBodyMap,
};

/**
 * Both options are fragments that touch different sides of the header, so they can be spread
 * together without one replacing the other.
 */
const backToVisit: NativeStackNavigationOptions = { headerLeft: () => <BackToVisit /> };
const withCancel: NativeStackNavigationOptions = { headerRight: () => <CancelButton /> };

/**
 * Registers the screens for both ways into the flow. The right to ask for a category picks the
 * first screen, and the order of the entries below does not matter for it. The first screens get
 * the way back to the visit on the left, since no earlier step lies beneath them.
 */
function ConcernStack() {
  const { t } = useTranslation();
  const { asksForCategory } = useContext(ConcernRightsContext);
  // Built during render because the title is translated.
  const header = {
    ...getHeaderTitleOptions(t('wellbeing_report.raise_concern.header_title')),
    ...withCancel,
  };
  return (
    <Stack.Navigator
      initialRouteName={asksForCategory ? Screen.TYPE_SELECTION : Screen.ITEM_SELECTION}
      screenOptions={defaultNestedScreenOptions}
    >
      <Stack.Screen name={Screen.ITEM_SELECTION} component={OldSeveritySelection} options={backToVisit} />
      <Stack.Screen
        name={Screen.TYPE_SELECTION}
        component={shared.ConcernTypeSelection}
        options={{ ...header, ...backToVisit }}
      />
      {Object.entries(steps).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} options={header} />
      ))}
      <Stack.Screen name={Screen.NOTE_TAKING} component={ConcernNote} options={withCancel} />
      <Stack.Screen
        name={Screen.LOCATE_BODY_SITE}
        component={LocateBodySite}
        // A swipe would get around the question about a changed note.
        options={{ ...withoutHeader, gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}

/**
 * Typed as unknown so that includes takes a setting of whatever type, while satisfies still checks
 * both words against the form's own type.
 */
const privacies: readonly unknown[] = ['private', 'public'] satisfies ConcernValues['privacy'][];

function ConcernForm() {
  // Takes the store itself and not a selector: the state is read at chosen moments, and changes to
  // it do not redraw the form.
  const { dispatch, getState } = useStore<RootState>();
  const careRecipientId = useContext(CareRecipientIdContext) ?? '';
  const visitId = useContext(VisitIdContext) ?? undefined;
  // Read once. Were the rights to change halfway, the steps, their count and the footer would
  // change under the carer.
  const [rights] = useState(() => getConcernRights(getState()));
  // The client's setting preselects the privacy. A setting of public gives { privacy: 'public' };
  // a missing or unknown one gives an empty form, and the choice is left open.
  const [initialValues] = useState((): ConcernValues => {
    const setting = SettingType.CONCERN_DEFAULT_VISIBILITY;
    const privacy = getCareRecipientSettingValue(getState(), careRecipientId, setting);
    return privacies.includes(privacy) ? { privacy: privacy as ConcernValues['privacy'] } : {};
  });

  // Runs with the values of all steps. The observation is dispatched before the screen is left,
  // and tracking is not awaited, so it does not hold up the way out.
  const submit = (values: ConcernValues) => {
    // Both the observation and the analytics use this converted concern and not the raw form
    // values.
    const concern = toConcern(values);
    const event_type = EventType.concern_raised;
    // The concern is spread last, so a field of the same name in it would win over the type and
    // the timestamp set here.
    dispatch(addObservation({ event_type, timestamp: localTimestamp(), ...concern }, visitId));
    // Sends the classification, the client's id and the number of body sites. The notes and the
    // sites themselves are not among the properties.
    void AnalyticsService.track('Concern Raised - Report Submission', {
      concern_severity: concern.severity,
      concern_category: concern.concern_category,
      concern_type: concern.concern_type,
      care_recipient_id: careRecipientId,
      body_sites_count: concern.body_sites?.length ?? 0,
    });
    leaveConcern(careRecipientId);
  };

  return (
    <ConcernRightsContext value={rights}>
      <Form<ConcernValues> initialValues={initialValues} onSubmit={submit}>
        <ConcernStack />
      </Form>
    </ConcernRightsContext>
  );
}

/** Something is wrong: the office is told what, in steps that depend on the category. */
const Concerns = () => (
  <VisitOnScreen>
    <ConcernForm />
  </VisitOnScreen>
);

/**
 * The profiler wraps the outermost component, so what it measures includes VisitOnScreen and the
 * form.
 */
export default withProfiler(Concerns, { name: 'Concerns' });
