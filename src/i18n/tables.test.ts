/*
 * Compares the German, Spanish and French tables with the English one, and the combined tables
 * with the family files on disk. The checks collect the offending keys and expect an empty list,
 * so a failure names the texts to mend.
 */
import { existsSync, readdirSync } from 'node:fs';
import { englishTexts as english } from '../../test/englishTexts';
import { pluralSuffix } from './language/plurals';
import de from './tables/de';
import { englishText } from './tables/en';
import es from './tables/es';
import fr from './tables/fr';

type Texts = Record<string, string>;
const translations: ['de' | 'es' | 'fr', Texts][] = [
  ['de', de],
  ['es', es],
  ['fr', fr],
];

/**
 * care_recipient.list.subtitle_clients counts as plural too, because its "_plural" partner exists;
 * "1 client" may then leave out {{count}}.
 */
const isPlural = (key: string) => `${key}_plural` in english || key.endsWith('_plural');

/** Placeholders with their formats, and the keys of nested texts. A singular may write its count as a word. */
const slots = (key: string, text = '') =>
  [...text.matchAll(/{{(.+?)}}|\$t\(([\w.]+)/g)]
    .map(([, placeholder, nested]) => placeholder ?? nested)
    .filter((slot) => slot !== 'count' || !isPlural(key))
    .sort();

test('every English text is found in the family that its key names', () => {
  expect(Object.keys(english).filter((key) => englishText(key) !== english[key])).toEqual([]);
});

test.each([['en', english] as const, ...translations])('%s fills the same places as English', (_, texts) => {
  // The slots are sorted, so a translation may reorder its placeholders but not rename or drop
  // one.
  const different = Object.keys(texts).filter(
    (key) => String(slots(key, texts[key])) !== String(slots(key, english[key])),
  );
  expect(different).toEqual([]);
  expect(Object.keys(texts).filter((key) => !texts[key]?.trim())).toEqual([]);
});

test('French sets its signs apart by a space that never ends a line', () => {
  // The pattern looks for an ordinary space; a non-breaking one passes.
  expect(Object.values(fr).filter((text) => / [?!:;»]|« /.test(text))).toEqual([]);
});

test('a singular that also stands for none says how many', () => {
  const french: Texts = fr;
  const holdsCount = (key: string) => french[key]?.includes('{{count}}');
  expect(pluralSuffix('fr-FR', 0)).toBe('');
  // French uses the singular for 0, where a fixed "1" would be wrong.
  expect(Object.keys(french).filter((key) => holdsCount(`${key}_plural`) && !holdsCount(key))).toEqual([]);
});

test.each([['en', english] as const, ...translations])(
  '%s holds the texts of every family',
  (language, texts) => {
    const folder = `${__dirname}/tables`;
    const files = readdirSync(folder, { withFileTypes: true })
      .filter((entry) => entry.isDirectory() && existsSync(`${folder}/${entry.name}/${language}.ts`))
      .map((entry) => jest.requireActual(`${folder}/${entry.name}/${language}.ts`).default as Texts);
    // A key written in two families appears twice here and fails the comparison, as does a family
    // left out of the combined table.
    const written = files.flatMap((file) => Object.keys(file));
    expect(written.sort()).toEqual(Object.keys(texts).sort());
  },
);
