import type { BodyMapViewType, BodySiteEntry, BodySiteType } from '@/domain/bodySites';
import { i18n } from '@/i18n/i18n';
import {
  bodyMapTextKey,
  bodySitesBySnomedUri,
  findViewOfSite,
  isWholeBodySite,
  subviewsOf,
} from '@/i18n/texts/bodyMap';
import { theme } from '@/ui/theme';
import type { BodyMapProps } from './BodyMapSVG';
import type { UseInteraction } from './interaction';

export interface HighlightOptions {
  /** As a record names it. */
  selectedSite?: string;
  /** A whole hand or foot is lit by all of its regions. */
  selectAll?: boolean;
}
type HighlightFactory = (options: HighlightOptions & { readOnly: true }) => UseInteraction;

/** Shows the chosen site and takes no presses. */
export const makeUseInteraction =
  ({ selectedSite = '', selectAll = false }: HighlightOptions): UseInteraction =>
  (region) => ({
    fill: theme.brand[1],
    stroke: theme.brand[4],
    ...(!selectAll && bodySitesBySnomedUri[selectedSite]?.id !== region && { display: 'none' }),
  });

export interface BodyMapPicture {
  id: BodySiteType;
  selectedView: BodyMapViewType;
  selectedSubView?: BodyMapViewType;
}

export interface BodySiteRenderProps {
  useInteraction: UseInteraction;
  note?: string;
  /** None for a code that isn't a site. */
  name?: string;
  /** None for a site that no view shows: its note still counts. */
  bodyMaps: BodyMapPicture[];
}

/** What draws an entry; no view where nothing shows its site. */
function drawingOf({ body_site }: BodySiteEntry, highlight: HighlightFactory) {
  const site = bodySitesBySnomedUri[body_site];
  const place = site && findViewOfSite(site.id);
  const isWhole = !!place && isWholeBodySite(site.id, place.view);
  const useInteraction = highlight({ selectedSite: body_site, selectAll: isWhole, readOnly: true });
  return { site, place, isWhole, useInteraction };
}

/** For each entry the pictures that show it: one, or every side of a whole hand or foot. */
export const getRenderPropsForBodySites = (
  entries: BodySiteEntry[],
  highlight: HighlightFactory,
): BodySiteRenderProps[] =>
  entries.map((entry) => {
    const { site, place, isWhole, useInteraction } = drawingOf(entry, highlight);
    const sides = isWhole && place ? subviewsOf(place.view) : [place?.subview];
    return {
      useInteraction,
      note: entry.note,
      name: site && i18n.t(bodyMapTextKey(site.id)),
      bodyMaps:
        site && place
          ? sides.map((selectedSubView) => ({
              id: site.id,
              selectedView: place.view,
              selectedSubView,
            }))
          : [],
    };
  });

/** One picture for each entry that can be drawn. */
export const getReadOnlySvgProps = (entries: BodySiteEntry[], highlight: HighlightFactory): BodyMapProps[] =>
  entries.flatMap((entry) => {
    const { place, useInteraction } = drawingOf(entry, highlight);
    return place ? [{ selectedView: place.view, selectedSubView: place.subview, useInteraction }] : [];
  });
