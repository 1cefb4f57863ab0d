/** A client, a carer, a relative. */
export interface Named {
  firstname?: string | null;
  lastname?: string | null;
}

export const getFirstname = (person?: Named | null, fallback = ''): string => person?.firstname || fallback;
export const getLastname = (person?: Named | null, fallback = ''): string => person?.lastname || fallback;

/** How a page speaks of somebody: by the first name, or by the last where the office has left the first out. */
export const getCallName = (person?: Named | null): string => getFirstname(person, getLastname(person));

/** The fallback stands for a missing person only. */
export const getFullname = (person?: Named | null, fallback = ''): string =>
  person ? [person.firstname, person.lastname].filter(Boolean).join(' ') : fallback;
