/** A notice that the agency shows to its carers. */
export interface CarerApplicationBanner {
  is_active: boolean;
  severity?: string | null;
  title: string;
  message?: string | null;
  link?: { type: string; value: string } | null;
}

export interface BannerState {
  agencyBanner: CarerApplicationBanner | null;
  bannersByCareRecipient: Partial<Record<string, CarerApplicationBanner | null>>;
  /** The texts that the carer has folded, the latest first. */
  folded: readonly string[];
}

/** Once it changes, the notice is a new one. */
export const textOfBanner = ({ title, message }: CarerApplicationBanner) => `${title}\n${message ?? ''}`;
