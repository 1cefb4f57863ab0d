/*
 * Offers the drinks, volumes and routes for a fluid record, each as a table per language from
 * which one selector picks. The tables are built once at load from codes and names, and the codes
 * stay the same in all languages. A drink's type is found by its code, so it does not depend on
 * the language shown.
 */
import { SNOMED_CT_SYSTEM } from '@/domain/snomed';
import { drinks, spanishOrder } from './drinks';

/* What a carer chooses a drink from. Each list takes the tag of the app's language. */

export interface CodedOption {
  code: string;
  display: string;
}

/** As a record names the chosen option. */
export const codingOf = ({ code, display }: CodedOption) => ({ code, display, system: SNOMED_CT_SYSTEM });

interface Tables<Table> {
  english: Table;
  german: Table;
  spanish: Table;
}

/** French carers choose from the English names. */
function pick<Table>(language: string, { english, german, spanish }: Tables<Table>): Table {
  // Tags are compared whole: "de" or "es" alone gets the English table.
  if (language === 'es-ES') return spanish;
  return language === 'de-DE' ? german : english;
}

const volumes = (...rows: [label: string, value_ml: number][]) =>
  rows.map(([label, value_ml]) => ({ label, value_ml }));

/**
 * The volumes differ along with the words: a cup is 230 ml in English and 100 ml in Spanish.
 */
const quickVolumes = {
  english: volumes(
    ['1 sip', 20],
    ['1 cup', 230],
    ['1 glass', 250],
    ['1 can', 330],
    ['1 mug', 350],
    ['1 pint', 568],
  ),
  german: volumes(['1 Schluck', 20], ['1 Tasse', 230], ['1 Glas', 250]),
  spanish: volumes(
    ['1 sorbo', 20],
    ['1 taza', 100],
    ['1 vaso', 200],
    ['1 caña', 250],
    ['1 tercio', 330],
    ['1 pinta', 500],
  ),
};
export const selectContainer = (language: string) => pick(language, quickVolumes);

/**
 * Pairs codes and names by position, so both lists need the same order and length. A name too few
 * would leave `display` undefined, which the `!` hides from the compiler.
 */
const options = (codes: readonly string[], displays: readonly string[]): CodedOption[] =>
  codes.map((code, index) => ({ code, display: displays[index]! }));

const oral = '26643006';
const pegTube = '225691000001105';
/**
 * The names of the routes below follow this order.
 */
const routes = [oral, pegTube];
const fluidRoutes = {
  english: options(routes, ['Oral', 'PEG tube']),
  german: options(routes, ['Oral', 'PEG-Sonde']),
  spanish: options(routes, ['Vía oral', 'Vía tubo dela GEP']),
};
export const selectRoutes = (language: string) => pick(language, fluidRoutes);
export const routeIcons = { [oral]: 'regularDrink', [pegTube]: 'pegTube' } as const;

/**
 * Names are matched by position here too: the first code is tea in all three lists, the last one
 * water.
 */
const common = ['16313001', '29263009', '226488003', '11713004'];
const suggestedDrinks = {
  english: options(common, ['Tea', 'Coffee', 'Fruit squash', 'Water']),
  german: options(common, ['Tee', 'Kaffee', 'Saftschorle', 'Wasser']),
  spanish: options(common, ['Té', 'Café', 'Bebida con pulpa de frutas', 'Agua']),
};
export const selectSuggestedDrinks = (language: string) => pick(language, suggestedDrinks);

/**
 * Lets the Spanish list, which is ordered by code, find each name in the fourth column.
 */
const spanishNames = new Map(drinks.map(([code, , , spanish]) => [code, spanish]));
/**
 * English and German keep the order of the drinks table. Spanish has its own order and offers only
 * the codes named there, 105 instead of 109.
 */
const allDrinks = {
  english: drinks.map(([code, display]) => ({ code, display })),
  german: drinks.map(([code, , display]) => ({ code, display })),
  spanish: spanishOrder.split(' ').map((code) => ({ code, display: spanishNames.get(code)! })),
};
export const selectAllDrinks = (language: string): CodedOption[] => pick(language, allDrinks);

const drinkTypes = new Map(drinks.map(([code, , , , type]) => [code, type]));

/** A drink that is only among the common ones has no type of its own. */
export const typeOfDrink = (code: string) => drinkTypes.get(code) ?? 'regular';
