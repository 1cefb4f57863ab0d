import { createContext, type ComponentType } from 'react';
import type { TranslationKey } from '@/i18n/i18n';
import type { PlainPageHeadingProps } from './PlainPageHeading';

export interface KitSlots {
  VisitPageHeading?: ComponentType<PlainPageHeadingProps & { showLinkToVisitsPage: boolean }>;
  SwitchAgencyButton?: ComponentType<{
    agency?: { id: string; name: string };
    text?: TranslationKey;
    link?: string;
  }>;
  /** Asks whether what was entered may be lost; the answer takes the question back. */
  askToLeave?(leave: () => void): () => void;
}

/** What the kit shows without knowing it; the root component hands it in. */
export const KitSlotsContext = createContext<KitSlots>({});
