/**
 * Route names of the counted drinks stack, prefixed to keep them apart from those in
 * FluidIntakeScreen.
 */
export const MultipleFluidIntakeScreen = {
  MULTIPLE_FLUID_INTAKE: 'MultipleFluidIntake-MultipleFluidIntake',
  FLUID_SELECTION: 'MultipleFluidIntake-ItemSelection',
  FLUID_TYPE: 'MultipleFluidIntake-FluidType',
  FLUID_QUANTITY: 'MultipleFluidIntake-FluidQuantity',
} as const;
