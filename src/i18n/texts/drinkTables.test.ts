/*
 * Checks the drink lists for each language tag. Only the full tags "de-DE" and "es-ES" get lists
 * of their own; French and a bare "de" get the English ones.
 */
import { selectAllDrinks, selectContainer, selectSuggestedDrinks, typeOfDrink } from './drinkTables';

test.each([
  ['en-GB', 109, 'Absinthe', 6, 'Water'],
  ['fr-FR', 109, 'Absinthe', 6, 'Water'],
  ['de', 109, 'Absinthe', 6, 'Water'],
  ['de-DE', 109, 'Absinth', 3, 'Wasser'],
  ['es-ES', 105, 'advocaat', 6, 'Agua'],
])('%s offers %i drinks from "%s" on', (language, count, first, volumes, water) => {
  const drinks = selectAllDrinks(language);
  expect([drinks.length, drinks[0]!.display]).toEqual([count, first]);
  // A Spanish code that is missing from the drinks table would show up here without a name.
  expect(drinks.filter(({ display }) => !display)).toEqual([]);
  expect(selectContainer(language)).toHaveLength(volumes);
  expect(selectSuggestedDrinks(language).at(-1)!.display).toBe(water);
});

test('the type goes by the code, whatever the name says', () => {
  const types = ['16313001', '226478004', '412067002', '226465004', '11713004'].map(typeOfDrink);
  expect(types).toEqual(['caffeinated', 'caffeinated', 'alcoholic', 'regular', 'regular']);
});
