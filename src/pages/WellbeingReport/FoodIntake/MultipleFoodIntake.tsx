/*
 * Lists the recorded food with a card for each entry, and offers ways to add another or go on to
 * the report page. Entries come from connectWithObservationProps and are cleared through it, so
 * the list holds no copy of its own. Titles and amounts are written to cope with records that lack
 * fields or hold unfamiliar values.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { getFirstname } from '@/domain/personNames';
import type { RecordedEvent } from '@/domain/recordedEvents';
import type { TranslationKey } from '@/i18n/i18n';
import {
  connectWithObservationProps,
  type ObservationProps,
} from '@/modules/ObservationRecords/connectWithObservationProps';
import { OPTIONS } from '@/modules/ObservationRecords/foodProportions';
import { ObservationEventSummaryCard } from '@/modules/ObservationRecords/ObservationEventSummaryCard';
import { ReviewPage } from '@/modules/ObservationRecords/ReviewPage';
import { NavigationService } from '@/navigation/navigationService';
import { getCurrentVisitRecipient } from '@/state/visit/visitSelectors';
import { WellbeingStackPages } from '../reportRoutes';
import { useFirstForm } from '../useFirstForm';
import { foodRoutes } from './foodForm';

/**
 * Partial, because a stored record may lack fields that the app now writes.
 */
type Food = Partial<RecordedEvent<'food_intake_observation'>>;

/** Records of other versions of the app may say less, or name another meal. */
export function getTitle({ observed, meal }: Food): TranslationKey {
  // Another or missing meal becomes "food", which keeps the translation key within the known set.
  const food = meal === 'snack' || meal === 'meal' ? meal : 'food';
  // A record without an observation gets the neutral "eaten" title, so it is not mistaken for not
  // observed. A snack with observed false gives "snack_recorded_not_observed".
  if (observed === undefined) return `wellbeing_report.multiple_food.${food}_eaten`;
  return `wellbeing_report.multiple_food.${food}_recorded_${observed ? 'observed' : 'not_observed'}`;
}

function FoodList({ observations: foods, clearObservations }: ObservationProps<'food_intake'>) {
  const { t } = useTranslation();
  const careRecipientName = getFirstname(useSelector(getCurrentVisitRecipient));
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // The form is a route of the same section stack as this list, so the local navigation object can
  // reach it by name.
  const addFood = () => navigation.navigate(foodRoutes.form);
  // Receives whether the list is empty together with the function that opens the form.
  useFirstForm(!foods.length, addFood);

  /** "0% - None" is an answer too. */
  const describeAmount = ({ consumed_percent }: Food) => {
    // The loose comparison catches null as well as undefined but lets 0 through, which a truth
    // test would drop.
    if (consumed_percent == null) return undefined;
    // A percentage outside the table still shows its number: with no option for 60, the summary is
    // "60%" without a label.
    const option = OPTIONS[consumed_percent];
    return option ? `${consumed_percent}% - ${t(option.label)}` : `${consumed_percent}%`;
  };

  // Emptiness is passed to the page as well as the cards. Clearing matches on the id, so other
  // food entries with the same event type stay, and it asks for confirmation first.
  return (
    <ReviewPage
      title={t('wellbeing_report.multiple_food.add_food_update')}
      subtitle={t('wellbeing_report.multiple_food.select_food_amount', { careRecipientName })}
      extraWay={{
        text: t('wellbeing_report.multiple_food.add_another_observation'),
        accessibilityLabel: t('spoken.add_food'),
        onPress: addFood,
      }}
      ctaText={t('wellbeing_report.multiple_food.update_food')}
      ctaAccessibilityLabel={t('spoken.submit_food')}
      ctaTestID="button-food-update"
      onCtaPress={() => void NavigationService.navigate(WellbeingStackPages.ReportPage)}
      isEmpty={!foods.length}
    >
      {foods.map((food) => (
        <ObservationEventSummaryCard
          key={food.id}
          testID="observation-summary"
          title={t(getTitle(food))}
          summary={describeAmount(food)}
          note={food.note}
          events={[food]}
          onPressCross={() =>
            clearObservations(food.event_type, ({ id }) => id === food.id, { requireConfirmation: true })
          }
        />
      ))}
    </ReviewPage>
  );
}

export const MultipleFoodIntake = connectWithObservationProps(FoodList, 'food_intake');
