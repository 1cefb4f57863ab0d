/** A notice that the agency shows to its carers. */
export interface CarerApplicationBanner {
  is_active: boolean;
  severity?: string | null;
  title: string;
  message?: string | null;
  link?: { type: string; value: string } | null;
  /** Only of a notice about one client. */
  care_recipient_id?: string;
}

export interface BannerState {
  agencyBanner: CarerApplicationBanner | null;
  bannersByCareRecipient: Partial<Record<string, CarerApplicationBanner | null>>;
  /** The texts that the carer has folded, the latest first. */
  folded: readonly string[];
}

/** Once it changes, the notice is a new one. The same words about another client are another notice. */
export const textOfBanner = ({ title, message, care_recipient_id }: CarerApplicationBanner) =>
  [title, message ?? '', ...(care_recipient_id ? [care_recipient_id] : [])].join('\n');
