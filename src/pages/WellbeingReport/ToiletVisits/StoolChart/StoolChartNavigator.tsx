import { toiletFlow } from '../toiletFlow';
import { BowelMovement, BristolStoolChart, Presence, ToiletVisitScreen, Urination } from './stoolChartSteps';
import { type StoolChartValues, toToiletVisits } from './toToiletVisits';

/** For agencies that want to know more of each visit to the toilet. */
export const StoolChartNavigator = toiletFlow<StoolChartValues>({
  steps: {
    [ToiletVisitScreen.OBSERVED]: Presence,
    [ToiletVisitScreen.URINATION]: Urination,
    [ToiletVisitScreen.BOWEL]: BowelMovement,
    [ToiletVisitScreen.BRISTOL_STOOL_CHART]: BristolStoolChart,
  },
  toObservations: toToiletVisits,
});
