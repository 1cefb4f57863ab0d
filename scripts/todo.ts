// `npm run todo`: what is still a placeholder, by the feature that will fill it.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(__dirname, '..');
/**
 * Group 1 is the opening quote and group 2 the text up to the same quote; a backslash takes the
 * next character along, so an escaped quote does not end it.
 */
const text = /(['"])((?:\\.|(?!\1).)+)\1/.source;
/**
 * In the second text the groups are 3 and 4, so its closing quote must refer to \3.
 */
const call = new RegExp(
  String.raw`\bplaceholder(?:Page|Stack)?\(\s*${text},\s*${text.replaceAll('\\1', '\\3')}`,
  'g',
);

const found = new Map<string, string[]>();
for (const file of readdirSync(join(root, 'src'), { recursive: true, encoding: 'utf8' })) {
  if (!/\.tsx?$/.test(file)) continue;
  for (const [, , issue = '', , what = ''] of readFileSync(join(root, 'src', file), 'utf8').matchAll(call)) {
    found.set(issue, [...(found.get(issue) ?? []), `${what} (src/${file})`]);
  }
}

const groups = [...found]
  .sort()
  .map(([issue, places]) => `${issue}: ${places.length}\n  ${places.join('\n  ')}\n`);
console.log(`${groups.join('')}${[...found.values()].flat().length} placeholders`);
