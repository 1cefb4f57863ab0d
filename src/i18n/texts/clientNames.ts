/*
 * Joins names into one phrase: three read "A, B and C", while from four on only the first is
 * named, with the number of the others.
 */
import { getFullname, type Named } from '@/domain/personNames';
import { i18n } from '@/i18n/i18n';

/** The clients' full names, as one part of a sentence. */
export function getNamesStringForMultipleClients(clients: (Named | undefined)[]): string {
  const unlinked = i18n.t('visit_start.unlinked_client');
  const names = clients.map((client) => getFullname(client, unlinked));
  // An empty list reads like a single unlinked client.
  const [first = unlinked] = names;
  if (names.length > 3)
    return `${first} ${i18n.t('multi_visit_check_in.and_x_others', { number: names.length - 1 })}`;
  // `pop` shortens the list, so the join below covers all names but the last.
  const last = names.length > 1 ? names.pop() : undefined;
  return last === undefined ? first : `${names.join(', ')} ${i18n.t('global.and')} ${last}`;
}
