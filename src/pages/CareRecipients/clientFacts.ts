import type { TranslationKey } from '@/i18n/i18n';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { capitalise } from '@/utils/capitalise';
import { recordsOf } from '@/utils/recordsOf';

type ContactPoint = NonNullable<CareRecipientRecord['contact_points']>[number];

/** Something that the agency knows about a client, ready to be read. */
export interface Fact {
  label?: string;
  text: string;
  kind?: 'phone' | 'address';
  coordinates?: { latitude: number; longitude: number } | null;
}

/** Nothing for what is missing or is no text: one odd field must not take a page down. */
export const textOf = (value: unknown): string =>
  typeof value === 'string' ? value.trim() : typeof value === 'number' && value !== 0 ? String(value) : '';

/** None when there is nothing to say. */
export function fact(label: string | undefined, value: unknown, kind?: Fact['kind']): Fact[] {
  const text = textOf(value);
  return text ? [{ label, text, kind }] : [];
}

/** "not_listed" becomes "Not listed". */
export const keyValueToText = (code: string): string =>
  code === 'NHS' ? code : capitalise(code.replaceAll('_', ' ').toLowerCase());

/** By the code that the services use. */
export const pronouns: Partial<Record<string, TranslationKey>> = {
  HE: 'about_me.types.he_him',
  SHE: 'about_me.types.she_her',
  THEY: 'about_me.types.they_them',
};

/** The first one of its kind, and of its rank where one is asked for. */
export const contactPoint = (
  { contact_points }: CareRecipientRecord,
  system: 'phone' | 'email',
  rank?: 1 | 2,
): string | undefined =>
  recordsOf<ContactPoint>(contact_points).find(
    (point) => point.system === system && (rank === undefined || point.rank === rank),
  )?.value;
