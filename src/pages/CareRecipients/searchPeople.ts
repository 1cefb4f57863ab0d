import { getFirstname, getLastname, type Named } from '@/domain/personNames';

/** Who has the text anywhere in "first last "; nobody for no text. Keyboards add a blank to the names that they suggest. */
export function searchPeople<Person extends Named>(people: readonly Person[], text: string): Person[] {
  if (!text) return [];
  const wanted = text.toLowerCase();
  return people.filter((person) =>
    `${getFirstname(person)} ${getLastname(person)} `.toLowerCase().includes(wanted),
  );
}
