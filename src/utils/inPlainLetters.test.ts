/*
 * Checks that stored names and typed words fold to the same plain form.
 */
import { inPlainLetters, searchFor } from './inPlainLetters';

test.each([
  ['Épaule gauche', 'epaule gauche'],
  ['Œil droit ', 'oeil droit'],
  ['Talón', 'talon'],
  ['Ganzer Fuß', 'ganzer fuss'],
  ['Côte d’Ivoire', 'cote divoire'],
])('"%s" is found as "%s"', (text, typed) => {
  expect(inPlainLetters(text)).toBe(typed);
});

// No name here holds an "x", so adding that word must make each search fail.
test.each([
  ['O’Brien', "o'brien"],
  ["Niamh O'Brien", 'O’Brien '],
  ['Zoë Weiß', 'weiss zoe'],
  ['Café au lait', 'cafe'],
  ['Hand (left)', 'left hand'],
])('"%s" is found by "%s"', (name, text) =>
  expect([searchFor(text)(name), searchFor(`${text} x`)(name)]).toEqual([true, false]),
);
