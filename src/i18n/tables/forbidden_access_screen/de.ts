/*
 * Gives the German sentences for the screen shown when the app can't be used, under the same keys
 * as the English table; the type-only import is erased, so no English text is loaded for it.
 */
import type english from './en';

/**
 * Leaving out a key or adding one that English lacks fails to compile. The numbers carry no
 * meaning for the compiler, so instructions1 must stay the sentence about the changed number in
 * each language.
 */
const texts: Record<keyof typeof english, string> = {
  'forbidden_access_screen.button': 'Abmelden',
  'forbidden_access_screen.title': 'Sie können die App gerade nicht nutzen',
  'forbidden_access_screen.instructions1': 'Ihr Pflegedienst hat Ihre Telefonnummer geändert.',
  'forbidden_access_screen.instructions2': 'Ihnen sind zurzeit keine Klienten zugeordnet.',
  'forbidden_access_screen.instructions3': 'Ihr Konto ist nicht aktiv.',
  'forbidden_access_screen.instructions4': 'Melden Sie sich mit Ihrer neuen Nummer wieder bei Orvane an.',
  'forbidden_access_screen.instructions5':
    'Bitte lassen Sie Orvane geöffnet, während Ihre Einsatzdaten gespeichert werden.',
  'forbidden_access_screen.instructions6':
    'Wenn das ein Irrtum ist, wenden Sie sich bitte an Ihren Pflegedienst.',
  'forbidden_access_screen.instructions7':
    'Sobald Ihr Pflegedienst das geklärt hat, melden Sie sich wieder bei Orvane an.',
  'forbidden_access_screen.instructions8':
    'Sobald Ihr Pflegedienst Ihnen einen Klienten zuordnet, öffnet sich die App von selbst.',
  'forbidden_access_screen.family': 'Sie können in dieser App niemandes Betreuung mehr verfolgen.',
};

export default texts;
