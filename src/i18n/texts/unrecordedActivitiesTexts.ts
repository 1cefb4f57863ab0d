/*
 * Chooses the title, the subtitle and both button texts of the popup by three things: what is
 * missing, whether all outcomes are needed or just the essential ones, and whether the visit is a
 * double-up. The tables hold translation keys and not texts, so each call translates into the
 * language of that moment. Some keys serve both rules, so rewording such a text changes it for
 * both.
 */
import { i18n, type TranslationKey } from '@/i18n/i18n';

/** What still lacks an outcome when the carer wants to check out. */
export type MissingOutcomes = 'tasks' | 'medication' | 'activities';

/**
 * The third key is the button that goes with what is missing. Which of the popup's two buttons it
 * labels depends on the table that it comes from.
 */
type Texts = readonly [title: TranslationKey, subtitle: TranslationKey, button: TranslationKey];
type TextsByRule = Record<'all' | 'essential', Texts>;

/** The button leads to what is missing. */
const single: Record<MissingOutcomes, TextsByRule> = {
  tasks: {
    all: [
      'tasks.outcomes_for_all_tasks.tasks_not_recorded_title',
      'tasks.outcomes_for_all_tasks.tasks_not_recorded_subtitle',
      'tasks.essential.essential_tasks_not_recorded_view',
    ],
    essential: [
      'tasks.essential.essential_tasks_not_recorded_title',
      'tasks.essential.essential_tasks_not_recorded_subtitle',
      'tasks.essential.essential_tasks_not_recorded_view',
    ],
  },
  medication: {
    all: [
      'tasks.outcomes_for_all_tasks.medication_not_recorded_title',
      'tasks.essential.medication_not_recorded_subtitle',
      'tasks.essential.medication_not_recorded_view',
    ],
    essential: [
      'tasks.essential.medication_not_recorded_title',
      'tasks.essential.medication_not_recorded_subtitle',
      'tasks.essential.medication_not_recorded_view',
    ],
  },
  activities: {
    all: [
      'tasks.outcomes_for_all_tasks.activities_not_recorded_title',
      'tasks.outcomes_for_all_tasks.activities_not_recorded_subtitle',
      'tasks.essential.activities_not_recorded_view',
    ],
    essential: [
      'tasks.essential.activities_not_recorded_title',
      'tasks.essential.activities_not_recorded_subtitle',
      'tasks.essential.activities_not_recorded_view',
    ],
  },
};

/**
 * For a double-up, missing medication reads the same under both rules, so one set of texts fills
 * both places.
 */
const sharedMedication: Texts = [
  'tasks.double_up.medication_not_recorded_title',
  'tasks.double_up.medication_not_recorded_subtitle',
  'tasks.double_up.medication_not_recorded.dismiss',
];
const sharedActivities: Texts = [
  'tasks.double_up.activities_not_recorded_title',
  'tasks.double_up.activities_not_recorded_subtitle',
  'tasks.double_up.activities_not_recorded.dismiss',
];

/** The other carer may have recorded it, so that the carer may also check out all the same. */
const doubleUp: Record<MissingOutcomes, TextsByRule> = {
  tasks: {
    all: [
      'tasks.double_up.tasks_not_recorded_title',
      'tasks.double_up.outcomes_for_all_tasks.tasks_not_recorded_subtitle',
      'tasks.double_up.tasks_not_recorded.dismiss',
    ],
    essential: [
      'tasks.double_up.essential.essential_tasks_not_recorded_title',
      'tasks.double_up.essential.essential_tasks_not_recorded_subtitle',
      'tasks.double_up.essential_tasks_not_recorded.dismiss',
    ],
  },
  medication: { all: sharedMedication, essential: sharedMedication },
  activities: { all: sharedActivities, essential: sharedActivities },
};

/** The popup that holds back a check-out. */
export function createVisitCheckoutTasksAndMedsPopupText(
  missing: MissingOutcomes,
  { needsAllOutcomes, isDoubleUp }: { needsAllOutcomes: boolean; isDoubleUp: boolean },
) {
  // Medication on a single visit that needs all outcomes gives single.medication.all: a title of
  // its own, with the subtitle and button of the essential rule.
  const [title, subtitle, view] = (isDoubleUp ? doubleUp : single)[missing][
    needsAllOutcomes ? 'all' : 'essential'
  ];
  // The buttons change roles. On a single visit, confirm carries the third key and dismiss is the
  // plain cancel. On a double-up, confirm has its own text and the third key moves to dismiss.
  // Code that handles the two buttons has to go by the same isDoubleUp, or a label and its action
  // would part.
  return {
    title: i18n.t(title),
    subtitle: i18n.t(subtitle),
    confirmText: i18n.t(isDoubleUp ? 'tasks.double_up.confirm' : view),
    dismissText: i18n.t(isDoubleUp ? view : 'global.cancel'),
  };
}
