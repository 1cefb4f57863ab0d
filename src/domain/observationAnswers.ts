import type { ValueOf } from '@/utils/ValueOf';

/* What a carer can answer in the forms of the wellbeing report, as it is recorded. */

export const Mood = { happy: 'happy', okay: 'okay', sad: 'sad', bored: 'bored' } as const;
export type Mood = ValueOf<typeof Mood>;

export const FoodIntake = { SNACK: 'snack', MEAL: 'meal' } as const;
export type FoodIntake = ValueOf<typeof FoodIntake>;

export const FluidType = { REGULAR: 'regular', CAFFEINATED: 'caffeinated', ALCOHOLIC: 'alcoholic' } as const;
export type FluidType = ValueOf<typeof FluidType>;

/** Whether the carer saw it; also the names of the two answers' icons. */
export const ObservationStatus = { OBSERVED: 'observed', NOT_OBSERVED: 'leftOut' } as const;
export type ObservationStatus = ValueOf<typeof ObservationStatus>;

export const UrinePassed = { YES: 'yes', NO: 'no' } as const;
export type UrinePassed = ValueOf<typeof UrinePassed>;

export const BowelsOpened = { YES: 'yes', NO: 'no' } as const;
export type BowelsOpened = ValueOf<typeof BowelsOpened>;

export const BristolStoolFormScore = {
  TYPE_1: 'type_1',
  TYPE_2: 'type_2',
  TYPE_3: 'type_3',
  TYPE_4: 'type_4',
  TYPE_5: 'type_5',
  TYPE_6: 'type_6',
  TYPE_7: 'type_7',
  UNKNOWN: 'unknown',
} as const;
export type BristolStoolFormScore = ValueOf<typeof BristolStoolFormScore>;
