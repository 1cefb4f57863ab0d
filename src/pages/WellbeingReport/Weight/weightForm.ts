/*
 * Names the routes of the weight form's two screens and gives its values their shape.
 */
import type { ToldWeight } from '@/domain/weight';

export const WeightScreen = {
  INPUT: 'Weight-InputScreen',
  NOTE_TAKING: 'Weight-NoteTaking',
} as const;

export interface WeightValues extends ToldWeight {
  note?: string;
}
