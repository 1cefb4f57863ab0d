/*
 * Defines the route names and form values shared by the food list, its form and the form's
 * screens.
 */
import type { FoodIntake } from '@/domain/observationAnswers';
import type { EventFields } from '@/domain/recordedEvents';
import { WellbeingStackPages } from '../reportRoutes';

export const foodRoutes = {
  list: WellbeingStackPages.MultipleFoodIntake,
  form: 'SingleFoodIntake',
} as const;

export const FoodIntakeScreen = {
  FOOD_OBSERVED: 'Observed',
  FOOD_SELECTION: 'ItemSelection',
  FOOD_CONSUMED_PROPORTION: 'FoodConsumedProportion',
} as const;

/**
 * Taken from the event's own field, so the form cannot offer a type the event does not accept.
 */
export type ConsumedPercent = EventFields['food_intake_observation']['consumed_percent'];

export interface FoodValues {
  observed?: boolean;
  meal?: FoodIntake;
  consumed_percent?: ConsumedPercent;
  /**
   * Required, unlike the other answers, so the form must start with a string.
   */
  note: string;
}
