/*
 * Builds the section for general notes from the list screen and the form flow. It opens on the
 * list if notes are recorded and on an empty form if not.
 */
import { ObservationGrouping } from '@/domain/observationGroupings';
import { sectionStack } from '../sectionStack';
import { GeneralFlow } from './GeneralFlow';
import { GeneralObservationList } from './GeneralObservationList';
import { GeneralObservationScreen } from './generalRoutes';

const { LIST_OBSERVATIONS, GENERAL_OBSERVATION } = GeneralObservationScreen;

export default sectionStack({
  name: 'GeneralRouter',
  grouping: ObservationGrouping.general,
  screens: { [LIST_OBSERVATIONS]: GeneralObservationList },
  flows: { [GENERAL_OBSERVATION]: GeneralFlow },
  opensOn: { recorded: LIST_OBSERVATIONS, empty: GENERAL_OBSERVATION },
});
