import type { BodySiteEntry, BodySiteType } from '@/domain/bodySites';
import { bodySitesBySnomedUri } from '@/i18n/texts/bodyMap';
import type { RegionId, UseInteraction } from '@/ui/BodyMap/interaction';
import { theme } from '@/ui/theme';

interface Options {
  selectedSite?: BodySiteType;
  selectAll: boolean;
  /** Those that the concern names already. */
  selectedSites: BodySiteEntry[];
  onSiteClicked(region: RegionId): void;
}

/** Lights what is chosen, greys what was added before, and takes presses everywhere else. */
export const makeUseInteraction = ({
  selectedSite,
  selectAll,
  selectedSites,
  onSiteClicked,
}: Options): UseInteraction => {
  const added = new Set<RegionId | undefined>(
    selectedSites.map(({ body_site }) => bodySitesBySnomedUri[body_site]?.id),
  );
  return (region) => {
    if (added.has(region)) return { fill: theme.colors.lightGray, stroke: theme.colors.gray };
    const isLit = selectAll || region === selectedSite;
    return {
      fill: theme.brand[1],
      stroke: theme.brand[4],
      opacity: isLit ? 1 : 0,
      // Once for each tap: its end is not reported too.
      onPress: () => onSiteClicked(region),
    };
  };
};
