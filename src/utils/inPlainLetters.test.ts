import { inPlainLetters } from './inPlainLetters';

test.each([
  ['Épaule gauche', 'epaule gauche'],
  ['Œil droit ', 'oeil droit'],
  ['Talón', 'talon'],
  ['Ganzer Fuß', 'ganzer fuss'],
  ['Côte d’Ivoire', 'cote d’ivoire'],
])('"%s" is found as "%s"', (text, typed) => {
  expect(inPlainLetters(text)).toBe(typed);
});
