import type { BodySiteEntry } from '@/domain/bodySites';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { i18n } from '@/i18n/i18n';
import { bodyMapTextKey, bodySitesBySnomedUri } from '@/i18n/texts/bodyMap';
import { labelled } from '@/i18n/texts/labelled';

/** Nothing for a code that is no site. */
export const nameOfSite = ({ body_site }: BodySiteEntry) => {
  const site = bodySitesBySnomedUri[body_site];
  return site && i18n.t(bodyMapTextKey(site.id));
};

/** "Face: Thinly." for each place where the medicine is applied. */
export const describeSites = ({ body_sites = [] }: MedicationTaskInstance): string =>
  body_sites
    .map((entry) => labelled(nameOfSite(entry), entry.note))
    .filter(Boolean)
    .join('\n');
