import { getFirstname, getLastname, type Named } from '@/domain/personNames';
import { searchFor } from '@/utils/inPlainLetters';

/** Who has each word of the text somewhere in "first last"; nobody for no text. */
export function searchPeople<Person extends Named>(people: readonly Person[], text: string): Person[] {
  if (!text) return [];
  const isWanted = searchFor(text);
  return people.filter((person) => isWanted(`${getFirstname(person)} ${getLastname(person)}`));
}
