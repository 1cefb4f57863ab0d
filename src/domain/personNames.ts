/** A client, a carer, a relative. */
export interface Named {
  firstname?: string | null;
  lastname?: string | null;
}

export const getFirstname = (person?: Named | null, fallback = ''): string => person?.firstname || fallback;
export const getLastname = (person?: Named | null, fallback = ''): string => person?.lastname || fallback;

/** The fallback stands for a missing person only. */
export const getFullname = (person?: Named | null, fallback = ''): string =>
  person ? [person.firstname, person.lastname].filter(Boolean).join(' ') : fallback;
