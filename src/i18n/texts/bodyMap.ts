/*
 * Builds the list of body sites, with English names and SNOMED addresses, and the views on which
 * they are drawn. The tables are derived once, while the module loads, and in order: sites from
 * their codes, named views from `contents`, then the subviews and the sites of each view. The
 * lookups read only these tables, so `contents` alone decides where a site appears. A search goes
 * from a site's id through the site lists to a main view and, for hands and feet, to one side of
 * it.
 */
import { bodySiteCodes } from '@/domain/bodySiteCodes';
import { BodyMapViewType, BodySiteType } from '@/domain/bodySites';
import { snomedConceptUri } from '@/domain/snomed';
import { englishText, type TranslationKey } from '@/i18n/tables/en';

export interface BodySite {
  id: BodySiteType;
  /** In English, for lists that are never translated. */
  name: string;
  /**
   * The code in it is percent-encoded, so a lookup by address must use the same encoded form.
   */
  snomed_uri: string;
}

/** A view among its sites is a region that opens it. */
interface PlainView {
  body_sites: (BodySiteType | BodyMapViewType)[];
}

/** A hand or a foot, seen from several sides. */
interface ViewOfSides {
  whole_body_site: BodySiteType;
  /**
   * The order matters: the first side is the one given for the whole hand or foot.
   */
  subviews: BodyMapViewType[];
}

export type BodyMapView = (PlainView | ViewOfSides) & { name: string };

/**
 * Looks at the prefix alone, so a string such as `view:unknown` passes too.
 */
export const isView = (id: string): id is BodyMapViewType => id.startsWith('view:');

/**
 * Takes the prefix off within the type system: `view:front` becomes `front`. This lets the
 * compiler check the text keys built below against the known ones.
 */
type ViewName<View> = View extends `view:${infer Name}` ? Name : never;

/** The text that names a site or a view. */
export const bodyMapTextKey = (id: BodySiteType | BodyMapViewType): TranslationKey =>
  isView(id)
    ? `body_map.body_map_view.${id.slice('view:'.length) as ViewName<BodyMapViewType>}`
    : `body_map.body_site.${id}`;

/**
 * Without an English text, the bare id serves as the name.
 */
const englishName = (id: BodySiteType | BodyMapViewType) => englishText(bodyMapTextKey(id)) ?? id;

/**
 * Keeps the order of the code table.
 */
export const bodySites: BodySite[] = (Object.keys(bodySiteCodes) as BodySiteType[]).map((id) => ({
  id,
  name: englishName(id),
  snomed_uri: snomedConceptUri(encodeURIComponent(bodySiteCodes[id])),
}));

/**
 * The type admits undefined because callers may ask for a key that no site has. If two sites
 * shared a key, the later one would replace the earlier.
 */
const indexedBy = (key: 'id' | 'snomed_uri'): Record<string, BodySite | undefined> =>
  Object.fromEntries(bodySites.map((site) => [site[key], site]));

export const bodySitesById = indexedBy('id');
export const bodySitesBySnomedUri = indexedBy('snomed_uri');

const Site = BodySiteType;
const View = BodyMapViewType;

/** In the order in which a site's view is looked for. */
const contents: Record<BodyMapViewType, PlainView | ViewOfSides> = {
  [View.FRONT_VIEW]: {
    body_sites: [
      View.FACE,
      Site.LEFT_SHOULDER,
      Site.FRONT_NECK,
      Site.RIGHT_SHOULDER,
      Site.FRONT_LEFT_UPPER_ARM,
      Site.FRONT_RIGHT_UPPER_ARM,
      View.BREAST_AND_ARMPITS,
      Site.ABDOMEN,
      View.FRONT_PELVIS,
      Site.FRONT_LEFT_ELBOW,
      Site.FRONT_RIGHT_ELBOW,
      Site.FRONT_LEFT_LOWER_ARM_AND_WRIST,
      Site.FRONT_RIGHT_LOWER_ARM_AND_WRIST,
      View.LEFT_HAND,
      View.RIGHT_HAND,
      Site.FRONT_LEFT_THIGH,
      Site.FRONT_RIGHT_THIGH,
      Site.FRONT_LEFT_KNEE,
      Site.FRONT_RIGHT_KNEE,
      Site.FRONT_LEFT_LOWER_LEG,
      Site.FRONT_RIGHT_LOWER_LEG,
      View.LEFT_FOOT,
      View.RIGHT_FOOT,
    ],
  },
  [View.BACK_VIEW]: {
    body_sites: [
      Site.HEAD_OR_SCALP,
      Site.RIGHT_SHOULDER,
      Site.BACK_NECK,
      Site.LEFT_SHOULDER,
      Site.BACK_LEFT_UPPER_ARM,
      Site.BACK_RIGHT_UPPER_ARM,
      Site.UPPER_BACK,
      Site.LOWER_BACK,
      View.BACK_PELVIS,
      Site.BACK_LEFT_ELBOW,
      Site.BACK_RIGHT_ELBOW,
      Site.BACK_LEFT_LOWER_ARM_AND_WRIST,
      Site.BACK_RIGHT_LOWER_ARM_AND_WRIST,
      View.LEFT_HAND,
      View.RIGHT_HAND,
      Site.BACK_LEFT_THIGH,
      Site.BACK_RIGHT_THIGH,
      Site.BACK_LEFT_KNEE,
      Site.BACK_RIGHT_KNEE,
      Site.BACK_LEFT_LOWER_LEG,
      Site.BACK_RIGHT_LOWER_LEG,
      View.LEFT_HEEL,
      View.RIGHT_HEEL,
    ],
  },
  [View.FACE]: {
    body_sites: [
      Site.FOREHEAD,
      Site.LEFT_EYEBROW,
      Site.RIGHT_EYEBROW,
      Site.LEFT_EYE,
      Site.RIGHT_EYE,
      Site.LEFT_EAR,
      Site.RIGHT_EAR,
      Site.NOSE,
      Site.LEFT_CHEEK,
      Site.RIGHT_CHEEK,
      Site.MOUTH,
      Site.CHIN,
    ],
  },
  [View.BREAST_AND_ARMPITS]: {
    body_sites: [Site.LEFT_SIDE_CHEST, Site.RIGHT_SIDE_CHEST, Site.LEFT_ARMPIT, Site.RIGHT_ARMPIT],
  },
  [View.FRONT_PELVIS]: {
    body_sites: [Site.GENITALIA, Site.LEFT_GROIN, Site.RIGHT_GROIN, Site.LEFT_HIP, Site.RIGHT_HIP],
  },
  [View.BACK_PELVIS]: {
    body_sites: [Site.BUTTOCK_CREASE, Site.LEFT_BUTTOCK, Site.RIGHT_BUTTOCK, Site.LEFT_HIP, Site.RIGHT_HIP],
  },
  [View.LEFT_HAND]: {
    whole_body_site: Site.LEFT_HAND,
    subviews: [View.FRONT_LEFT_HAND, View.BACK_LEFT_HAND],
  },
  [View.FRONT_LEFT_HAND]: {
    body_sites: [
      Site.LEFT_PALM,
      Site.FRONT_LEFT_THUMB,
      Site.FRONT_LEFT_INDEX_FINGER,
      Site.FRONT_LEFT_MIDDLE_FINGER,
      Site.FRONT_LEFT_RING_FINGER,
      Site.FRONT_LEFT_LITTLE_FINGER,
    ],
  },
  [View.BACK_LEFT_HAND]: {
    body_sites: [
      Site.BACK_OF_LEFT_HAND,
      Site.BACK_LEFT_THUMB,
      Site.BACK_LEFT_INDEX_FINGER,
      Site.BACK_LEFT_MIDDLE_FINGER,
      Site.BACK_LEFT_RING_FINGER,
      Site.BACK_LEFT_LITTLE_FINGER,
    ],
  },
  [View.RIGHT_HAND]: {
    whole_body_site: Site.RIGHT_HAND,
    subviews: [View.FRONT_RIGHT_HAND, View.BACK_RIGHT_HAND],
  },
  [View.FRONT_RIGHT_HAND]: {
    body_sites: [
      Site.RIGHT_PALM,
      Site.FRONT_RIGHT_THUMB,
      Site.FRONT_RIGHT_INDEX_FINGER,
      Site.FRONT_RIGHT_MIDDLE_FINGER,
      Site.FRONT_RIGHT_RING_FINGER,
      Site.FRONT_RIGHT_LITTLE_FINGER,
    ],
  },
  [View.BACK_RIGHT_HAND]: {
    body_sites: [
      Site.BACK_OF_RIGHT_HAND,
      Site.BACK_RIGHT_THUMB,
      Site.BACK_RIGHT_INDEX_FINGER,
      Site.BACK_RIGHT_MIDDLE_FINGER,
      Site.BACK_RIGHT_RING_FINGER,
      Site.BACK_RIGHT_LITTLE_FINGER,
    ],
  },
  [View.LEFT_FOOT]: {
    whole_body_site: Site.LEFT_FOOT,
    subviews: [View.LEFT_TOP_OF_FOOT, View.LEFT_SOLE_OF_FOOT, View.LEFT_HEEL],
  },
  [View.LEFT_SOLE_OF_FOOT]: { body_sites: [Site.LEFT_SOLE] },
  [View.LEFT_TOP_OF_FOOT]: {
    body_sites: [
      Site.LEFT_TOP_OF_FOOT,
      Site.LEFT_BIG_TOE,
      Site.LEFT_SECOND_TOE,
      Site.LEFT_THIRD_TOE,
      Site.LEFT_FOURTH_TOE,
      Site.LEFT_LITTLE_TOE,
    ],
  },
  [View.RIGHT_FOOT]: {
    whole_body_site: Site.RIGHT_FOOT,
    subviews: [View.RIGHT_TOP_OF_FOOT, View.RIGHT_SOLE_OF_FOOT, View.RIGHT_HEEL],
  },
  [View.RIGHT_SOLE_OF_FOOT]: { body_sites: [Site.RIGHT_SOLE] },
  [View.RIGHT_TOP_OF_FOOT]: {
    body_sites: [
      Site.RIGHT_TOP_OF_FOOT,
      Site.RIGHT_BIG_TOE,
      Site.RIGHT_SECOND_TOE,
      Site.RIGHT_THIRD_TOE,
      Site.RIGHT_FOURTH_TOE,
      Site.RIGHT_LITTLE_TOE,
    ],
  },
  [View.LEFT_HEEL]: { body_sites: [Site.LEFT_HEEL, Site.LEFT_ANKLE] },
  [View.RIGHT_HEEL]: { body_sites: [Site.RIGHT_HEEL, Site.RIGHT_ANKLE] },
};

/**
 * String keys like these keep the order in which they were written, and the search for a site
 * depends on it: moving an entry in `contents` can move a site to another view.
 */
const views = Object.keys(contents) as BodyMapViewType[];

/**
 * Each record is a copy with the name added; the arrays inside are still those of `contents`.
 */
export const bodyMapViews = Object.fromEntries(
  views.map((view) => [view, { ...contents[view], name: englishName(view) }]),
) as Record<BodyMapViewType, BodyMapView>;

/**
 * A plain view gives an empty list, so this can be asked of every view without checking its kind
 * first.
 */
export const subviewsOf = (view: BodyMapViewType) => {
  const record = bodyMapViews[view];
  return 'subviews' in record ? record.subviews : [];
};
const subviews = new Set(views.flatMap(subviewsOf));

export const isSubview = (view: BodyMapViewType): boolean => subviews.has(view);

/**
 * A view of sides lists the whole hand or foot first and then the sites of each side; a plain view
 * lists its own sites without the regions that open other views. The front view thus yields 16 of
 * its 23 entries, and the left hand 1 + 6 + 6 = 13. The recursion ends after one step, because the
 * sides in `contents` are all plain views.
 */
function listSites(view: BodyMapViewType): BodySiteType[] {
  const record = bodyMapViews[view];
  return 'subviews' in record
    ? [record.whole_body_site, ...record.subviews.flatMap(listSites)]
    : record.body_sites.filter((id) => !isView(id));
}

/**
 * Callers receive these very arrays, so changing one in place would alter later searches.
 */
const sitesOfViews = new Map<string, BodySiteType[]>(views.map((view) => [view, listSites(view)]));

/**
 * Undefined for an id that is not a view, whereas a known view has a list.
 */
export const getViewBodySites = (view: string): BodySiteType[] | undefined => sitesOfViews.get(view);

/** Whether a site is a whole hand or foot, which all regions of its view show together. */
export function isWholeBodySite(site: string, view: BodyMapViewType): boolean {
  const record = bodyMapViews[view];
  return 'subviews' in record && record.whole_body_site === site;
}

export interface ViewOfSite {
  view: BodyMapViewType;
  /**
   * Set only for sites of hands and feet.
   */
  subview?: BodyMapViewType;
}

/** Where a site is drawn, if anywhere. Of several views that show it, the last one counts. */
export function findViewOfSite(site: string): ViewOfSite | undefined {
  const showing = views.filter((view) => getViewBodySites(view)?.some((shown) => shown === site));
  // Sides are left out here, because a thumb, say, is listed both under its hand and under one
  // side of it. LEFT_HIP is on the front and the back pelvis; the back one stands later in
  // `contents` and is taken.
  const view = showing.filter((shown) => !isSubview(shown)).at(-1);
  if (!view) return undefined;
  // No side lists the whole hand, so LEFT_HAND takes the first side, `view:front_left_hand`.
  // BACK_LEFT_THUMB is listed by one side, which `find` returns. For a site elsewhere nothing is
  // found, and the property is left out below.
  const subview = isWholeBodySite(site, view) ? subviewsOf(view)[0] : showing.find(isSubview);
  return { view, ...(subview && { subview }) };
}

/**
 * For callers that cannot go on without a view; `findViewOfSite` reports the same case as
 * undefined.
 */
export function getViewAndSubviewForBodySite(site: string): ViewOfSite {
  const found = findViewOfSite(site);
  if (!found) throw new Error(`No view was found for ${site}`);
  return found;
}
