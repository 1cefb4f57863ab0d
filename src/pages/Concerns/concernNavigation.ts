/*
 * Decides which steps a concern has and in what order, from its category and the agency's
 * permissions. The flow is worked out anew on each call and nothing is stored, so choosing another
 * category changes the total and the next step at once. getNavigationSummary looks a screen up in
 * that flow and adds the titles.
 */
import { ConcernType } from '@/domain/concerns';
import type { NameIn, TranslationKey } from '@/i18n/i18n';
import { ConcernScreen as Screen, type ConcernValues } from './concernForm';

const texts = 'wellbeing_report.raise_concern.navigation_title';
const title = (name: NameIn<typeof texts>): TranslationKey => `${texts}.${name}`;

/**
 * Also defines which screens count as steps: ConcernStepName is made from these keys, so a screen
 * without a title can't be put in a flow.
 */
const titles = {
  [Screen.TYPE_SELECTION]: title('type'),
  [Screen.TYPE_DESCRIPTION]: title('type_description'),
  [Screen.SEVERITY_SELECTION]: title('severity'),
  [Screen.PRIVACY_SELECTION]: title('privacy'),
  [Screen.BODY_MAP]: title('body_map'),
  [Screen.NOTE_TAKING]: title('what_happened'),
  [Screen.CONCERN_WHAT_HAPPENED]: title('what_happened'),
  [Screen.CONCERN_ACTIONS]: title('actions'),
  [Screen.CONCERN_BEFORE]: title('what_happened_before'),
  [Screen.CONCERN_DESCRIBE]: title('concern_description'),
  [Screen.CONCERN_AFTER]: title('what_happened_after'),
  [Screen.INDIVIDUALS_INVOLVED]: title('individuals_involved'),
  [Screen.DATE_OF_ACCIDENT]: title('when'),
  [Screen.ACCIDENT_LOCATION]: title('location'),
};

export type ConcernStepName = keyof typeof titles;

export interface ConcernPermissions {
  hasAccidentIncidentOptimisations: boolean;
  hasBodyMapsForConcerns: boolean;
}

/**
 * Returned as it is, not copied, so callers must not change the array. The body map is no step of
 * its own here, and its permission has no effect on this list.
 */
const accidentSteps: ConcernStepName[] = [
  Screen.TYPE_SELECTION,
  Screen.CONCERN_BEFORE,
  Screen.CONCERN_DESCRIBE,
  Screen.CONCERN_AFTER,
  Screen.CONCERN_ACTIONS,
  Screen.SEVERITY_SELECTION,
  Screen.PRIVACY_SELECTION,
  Screen.INDIVIDUALS_INVOLVED,
  Screen.DATE_OF_ACCIDENT,
  Screen.ACCIDENT_LOCATION,
];

const severityAndPrivacy: ConcernStepName[] = [Screen.SEVERITY_SELECTION, Screen.PRIVACY_SELECTION];

/** The same is asked about both, and one is easily taken for the other. */
export const isAccidentOrIncident = (category?: ConcernType): boolean =>
  category === ConcernType.accident || category === ConcernType.incident;

/** The steps of a concern of this category, in the order in which they are asked. */
export function getRelevantNavigationFlow(
  category: ConcernType | undefined,
  { hasAccidentIncidentOptimisations, hasBodyMapsForConcerns }: ConcernPermissions,
): ConcernStepName[] {
  if (hasAccidentIncidentOptimisations && isAccidentOrIncident(category)) return accidentSteps;
  // Only 'other' has to be described in words. Before a category is chosen the description is left
  // out, so the total can grow from 5 to 6 once 'other' is picked.
  const type: ConcernStepName[] = [
    Screen.TYPE_SELECTION,
    ...(category === ConcernType.other ? [Screen.TYPE_DESCRIPTION] : []),
  ];
  return hasAccidentIncidentOptimisations
    ? [...type, Screen.CONCERN_WHAT_HAPPENED, Screen.CONCERN_ACTIONS, ...severityAndPrivacy]
    : [
        ...type,
        ...severityAndPrivacy,
        ...(hasBodyMapsForConcerns ? [Screen.BODY_MAP] : []),
        Screen.NOTE_TAKING,
      ];
}

/** Where a step stands among those of its concern, and what follows it. */
export function getNavigationSummary(
  screen: ConcernStepName,
  { concern_category }: Pick<ConcernValues, 'concern_category'>,
  permissions: ConcernPermissions,
) {
  const steps = getRelevantNavigationFlow(concern_category, permissions);
  // Counts from 1. A screen outside the flow gives -1 + 1 = 0, as the body map does when the
  // optimisations are on.
  const currentPosition = steps.indexOf(screen) + 1;
  // As the position counts from 1, it is also the index of the following step: at position 3,
  // steps[3] is the fourth. The check for 0 keeps a screen outside the flow from pointing to the
  // first step. After the last step the index is past the end, which gives undefined.
  const nextConcernScreen = currentPosition ? steps[currentPosition] : undefined;
  return {
    currentTitle: titles[screen],
    currentPosition,
    totalScreensInFlow: steps.length,
    nextConcernScreen,
    nextConcernTitle: nextConcernScreen && titles[nextConcernScreen],
  };
}
