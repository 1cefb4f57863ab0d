/*
 * Asks two questions of the food section in turn: whether the person was seen eating, and which
 * kind of food it was. Both steps work on one FoodValues form that is provided around them, and
 * they read their answer with useWatch, so an answer given earlier shows as chosen when the step
 * is opened again. Each step stores its answer first and then opens the next screen.
 */
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { FoodIntake } from '@/domain/observationAnswers';
import { ItemSelectionScreen } from '@/modules/ObservationRecords/ItemSelectionScreen';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { SelectionItem } from '@/modules/ObservationRecords/SelectionItem';
import { NavigationService } from '@/navigation/navigationService';
import { ObservedQuestion } from '../ObservedQuestion';
import { FoodIntakeScreen, type FoodValues } from './foodForm';

export function ObservedSelection() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<FoodValues>();
  return (
    <ObservedQuestion
      testID="food-intake"
      title={t('wellbeing_report.food.did_you_see_them_eat')}
      description={t('wellbeing_report.food_intake.select_observed_or_not')}
      icon={observationIcons.eaten}
      observedLabel={t('wellbeing_report.food_intake.observed')}
      notObservedLabel={t('wellbeing_report.food_intake.not_observed')}
      observed={useWatch<FoodValues, 'observed'>({ name: 'observed' })}
      onAnswer={(observed) => {
        // Both answers, observed or not, lead on to the same question about the food.
        setValue('observed', observed);
        NavigationService.navigate(FoodIntakeScreen.FOOD_SELECTION);
      }}
    />
  );
}

export function FoodSelection() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<FoodValues>();
  const chosen = useWatch<FoodValues, 'meal'>({ name: 'meal' });
  // Items hand back a plain string. The cast to FoodIntake holds because the tiles are built from
  // Object.values(FoodIntake) and keyed by those same values.
  const choose = (meal: string) => {
    setValue('meal', meal as FoodIntake);
    NavigationService.navigate(FoodIntakeScreen.FOOD_CONSUMED_PROPORTION);
  };
  return (
    <ItemSelectionScreen
      title={t('wellbeing_report.food.what_they_eat')}
      description={t('wellbeing_report.food.snack_or_meal')}
      icon={observationIcons.eaten}
      onItemSelected={choose}
    >
      {Object.values(FoodIntake).map((meal) => (
        <SelectionItem
          key={meal}
          squareItem
          testID={`${meal}-food-selection`}
          icon={meal}
          label={t(`wellbeing_report.food.${meal}`)}
          selected={chosen === meal}
        />
      ))}
    </ItemSelectionScreen>
  );
}
