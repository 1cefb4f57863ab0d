/*
 * Turns a flat care plan into groups for the list and for the single category page. Summaries,
 * tasks and risks are matched to the fixed categories first, then risks are matched to additional
 * assessments, and what is still unfiled goes into a last group. groupCarePlan runs these steps in
 * that order, since the last needs the results of the others. findCategory goes the same way, so
 * an id from the list leads to the same group as long as the plan holds it.
 */
import { ADDITIONAL_ASSESSMENTS } from '@/domain/assessments';
import { betaCategories } from '@/domain/careCategories';
import {
  ORVANE_CARE_PLAN_CATEGORY_SYSTEM,
  type CareCategorySummary,
  type CarePlanRecord,
  type RiskAssessment,
  type TaskSchedule,
} from '@/domain/carePlan';
import type { Coding } from '@/domain/codeableConcepts';
import { snomedConceptUri } from '@/domain/snomed';
import { i18n } from '@/i18n/i18n';
import { getAssessmentName } from '@/i18n/texts/assessmentNames';
import { textOrElse } from '@/i18n/texts/textOrElse';

/** Everything that a plan says about one side of life. */
export interface CarePlanCategoryGroup {
  /**
   * A SNOMED identifier, an assessment type or the fixed text of the last group. It travels in the
   * route and is the key of the row, so it must stay unique across all groups.
   */
  id: string;
  title: string;
  summary?: CareCategorySummary;
  task_schedules: readonly TaskSchedule[];
  risk_assessments: readonly RiskAssessment[];
  /**
   * For a fixed category it may be false; the additional ones are not built at all without risks.
   */
  has_content: boolean;
  /**
   * Tells the category page to show the risks alone.
   */
  is_additional_category: boolean;
}

/**
 * Returns a group for each fixed category, filled or not, in the order of betaCategories. A task
 * that fits none of them appears in no group.
 */
export const groupCarePlanByCategory = (plan: CarePlanRecord): CarePlanCategoryGroup[] =>
  betaCategories.map(({ title, snomed_identifier, task_categories, assessment_type }) => {
    // Summaries name their category by URI, risks by the bare code, so both forms of the
    // identifier are needed.
    const uri = snomedConceptUri(snomed_identifier);
    const summary = plan.care_category_summaries.find((one) => one.care_plan_category_id === uri);
    const task_schedules = plan.task_schedules.filter(({ category_name }) =>
      (task_categories as readonly string[]).includes(category_name),
    );
    // Further codings of a risk say the same in other words.
    const risk_assessments = plan.risk_assessments.filter(({ category }) =>
      category?.some(({ coding }) => coding?.[0]?.code === snomed_identifier),
    );
    // A summary record counts as content by being there, whatever its text.
    return {
      id: snomed_identifier,
      title: textOrElse(`care_plan.care_plan_by_category.${assessment_type}_title`, title),
      summary,
      task_schedules,
      risk_assessments,
      has_content: !!summary || task_schedules.length > 0 || risk_assessments.length > 0,
      is_additional_category: false,
    };
  });

/** Only those that there is something to read about. */
export const groupCarePlanByAdditionalAssessmentCategories = (
  plan: CarePlanRecord,
): CarePlanCategoryGroup[] =>
  ADDITIONAL_ASSESSMENTS.flatMap((type) => {
    // The system is compared by its ending, so the host in front of it may differ. The code must
    // be equal to the type.
    const isOfType = ({ system, code }: Coding) =>
      system?.endsWith(ORVANE_CARE_PLAN_CATEGORY_SYSTEM) && code === type;
    // Here any coding of a concept may match, unlike in the fixed categories. A risk with several
    // types appears under each of them.
    const risk_assessments = plan.risk_assessments.filter(({ category }) =>
      category?.some(({ coding }) => coding?.some(isOfType)),
    );
    // flatMap drops the empty list, so the assessment leaves no group behind.
    if (!risk_assessments.length) return [];
    const title = getAssessmentName({ type });
    return [
      {
        id: type,
        title,
        task_schedules: [],
        risk_assessments,
        has_content: true,
        is_additional_category: true,
      },
    ];
  });

/** Whatever is filed under no category that the app knows, or under none at all: a risk is never hidden. */
export function groupOtherRisks(
  plan: CarePlanRecord,
  groups: readonly CarePlanCategoryGroup[],
): CarePlanCategoryGroup[] {
  // Compares the risk objects themselves, not their ids. This works because the groupings filter
  // the plan's list and keep its objects; if they copied a risk, it would show here a second time.
  const filed = new Set(groups.flatMap(({ risk_assessments }) => risk_assessments));
  const risk_assessments = plan.risk_assessments.filter((risk) => !filed.has(risk));
  if (!risk_assessments.length) return [];
  const title = i18n.t('care_plan.beta_care_plan.other_risks');
  return [
    {
      id: 'other risks',
      title,
      task_schedules: [],
      risk_assessments,
      has_content: true,
      is_additional_category: true,
    },
  ];
}

/** Those that every plan has, and those that the client's risks add. */
export function groupCarePlan(plan: CarePlanRecord) {
  const initial = groupCarePlanByCategory(plan);
  const ofAssessments = groupCarePlanByAdditionalAssessmentCategories(plan);
  // The other risks come last and need both earlier results: with the initial groups left out, a
  // risk under nutrition would be listed again as unfiled.
  const additional = [...ofAssessments, ...groupOtherRisks(plan, [...initial, ...ofAssessments])];
  return { initial, additional };
}

/**
 * Groups the whole plan for one id, so callers that render often should keep the result. An
 * unknown id gives undefined.
 */
export function findCategory(plan: CarePlanRecord, id: string): CarePlanCategoryGroup | undefined {
  const { initial, additional } = groupCarePlan(plan);
  return [...initial, ...additional].find((category) => category.id === id);
}
