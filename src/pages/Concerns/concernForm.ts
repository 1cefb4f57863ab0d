import type { BodyMapViewType, BodySiteType } from '@/domain/bodySites';
import { ConcernType } from '@/domain/concerns';
import type { EventFields } from '@/domain/recordedEvents';

/** The steps of the form, and the picker that some of them open. */
export const ConcernScreen = {
  ITEM_SELECTION: 'ItemSelection',
  NOTE_TAKING: 'NoteTaking',
  TYPE_SELECTION: 'TypeSelection',
  TYPE_DESCRIPTION: 'TypeDescription',
  SEVERITY_SELECTION: 'SeveritySelection',
  PRIVACY_SELECTION: 'PrivacySelection',
  INDIVIDUALS_INVOLVED: 'IndividualsInvolved',
  DATE_OF_ACCIDENT: 'DateOfAccident',
  ACCIDENT_LOCATION: 'AccidentLocation',
  BODY_MAP: 'BodyMap',
  LOCATE_BODY_SITE: 'LocateBodySite',
  CONCERN_BEFORE: 'ConcernBefore',
  CONCERN_DESCRIBE: 'ConcernDescribe',
  CONCERN_AFTER: 'ConcernAfter',
  CONCERN_ACTIONS: 'ConcernActions',
  CONCERN_WHAT_HAPPENED: 'ConcernWhatHappened',
} as const;

/** The picker's own screens. */
export const PickerScreen = {
  BODY_SITE_LIST: 'BodySiteList',
  BODY_SITE_AREAS: 'BodySiteAreas',
  BODY_SITE_DESCRIPTION: 'BodySiteDescription',
} as const;

interface PickerParams {
  BodySiteAreas: { view: BodyMapViewType; subview?: BodyMapViewType; site?: BodySiteType };
  BodySiteDescription: {
    /** On which the site was chosen. */
    view: BodyMapViewType;
    selectedSite: BodySiteType;
    /** The site was added before, and only its note is changed. */
    isEditingBodySiteNote?: boolean;
  };
}

declare module '@/navigation/routeParams' {
  interface RouteParams extends PickerParams {
    /** The picker opens on its list, unless another of its screens is named. */
    LocateBodySite:
      | {
          [Screen in keyof PickerParams]: { screen: Screen; params: PickerParams[Screen] };
        }[keyof PickerParams]
      | undefined;
  }
}

type ConcernFields = EventFields['concern_raised'];

export interface ConcernValues extends ConcernFields {
  /** Somebody is involved whom no record names. What was written about them outlives a mark taken away by mistake. */
  isOtherInvolved?: boolean;
}

/** What is sent of the form: the answers to what was asked in the end. */
export function toConcern({
  isOtherInvolved,
  other_individuals_involved,
  concern_category_description,
  ...answers
}: ConcernValues): ConcernFields {
  const all: ConcernFields = {
    ...answers,
    ...(isOtherInvolved && { other_individuals_involved }),
    ...(answers.concern_category === ConcernType.other && { concern_category_description }),
  };
  return Object.fromEntries(Object.entries(all).filter(([, value]) => value !== undefined));
}
