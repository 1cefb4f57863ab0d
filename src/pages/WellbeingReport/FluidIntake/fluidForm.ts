/*
 * Defines the route names and the form values shared by the pages that record one named drink.
 */
import type { codingOf } from '@/i18n/texts/drinkTables';

export const FluidIntakeScreen = {
  MULTIPLE_FLUID_INTAKE: 'FluidIntake-MultipleFluidIntake',
  FLUID_SELECTION: 'FluidIntake-ItemSelection',
  FLUID_ROUTE: 'FluidIntake-FluidRoute',
  FLUID_TYPE: 'FluidIntake-FluidType',
  FLUID_QUANTITY: 'FluidIntake-FluidQuantity',
  FLUID_NOTE: 'FluidIntake-FluidNote',
} as const;

/**
 * Derived from codingOf, so the stored values follow whatever shape that function returns.
 */
type Coding = ReturnType<typeof codingOf>;

/** One drink. */
export interface FluidIntakeFormValues {
  /**
   * Undefined means not answered yet, while false means the drinking was not observed.
   */
  observed?: boolean;
  route?: Coding;
  fluid_coding?: Coding;
  volume_ml?: number;
  chosen_size?: number;
  wants_note?: boolean;
  note?: string;
}
