/*
 * Checks that a plan is divided among its categories without losing a risk. A single plan, built
 * through readCarePlan, serves both tests, and each entry in it stands for one rule of filing. Ids
 * and names say what the entry is about, so the expected lists can be read on their own.
 */
import { ORVANE_CARE_PLAN_CATEGORY_SYSTEM, readCarePlan, type RiskAssessment } from '@/domain/carePlan';
import { SNOMED_CT_SYSTEM, snomedConceptUri } from '@/domain/snomed';
import {
  groupCarePlanByAdditionalAssessmentCategories,
  groupCarePlanByCategory,
  groupOtherRisks,
} from './groupCarePlan';

/**
 * One concept with the codes in the given order. The order matters, as the main categories look at
 * the first coding alone.
 */
const clinical = (...codes: string[]) => ({
  coding: codes.map((code) => ({ system: SNOMED_CT_SYSTEM, code })),
});
/**
 * The host before the system is arbitrary, because the grouping compares only how the system ends.
 */
const ofType = (code: string, system = `https://services.example${ORVANE_CARE_PLAN_CATEGORY_SYSTEM}`) => ({
  coding: [{ system, code }],
});
const risk = (id: string, ...category: RiskAssessment['category'] & object): RiskAssessment => ({
  id,
  risk: id,
  category,
});

/**
 * The null must be gone after readCarePlan, since the grouping reads a field of the summaries it
 * looks through. The summary under a bare number matches nothing, because summaries are compared
 * by their full URI. 'choking' carries two concepts and belongs in two places.
 */
const plan = readCarePlan(
  {
    care_category_summaries: [
      null,
      { care_plan_category_id: snomedConceptUri('243121000'), summary: 'Two inhalers' },
      { care_plan_category_id: '278906000', summary: 'Filed under a number' },
    ],
  },
  [
    risk('skin', ofType('waterlow')),
    risk('choking', clinical('278906000'), ofType('dysphagia')),
    risk('second coding', clinical('1', '278906000')),
    risk('another system', ofType('waterlow', 'https://elsewhere.example')),
    { id: 'no category', risk: 'Filed nowhere' },
  ],
  ['MEALS', 'TRANSPORT', 'WIZARDRY'].map((name) => ({
    id: name,
    category_name: name,
    task_description: name,
  })),
);

// MEALS finds a category, while WIZARDRY is in no filed group. 'second coding' is absent from
// nutrition although it holds 278906000, because that code comes second.
test('a plan is filed under its eight categories, and what fits none under none', () => {
  const groups = groupCarePlanByCategory(plan);
  expect(groups.map(({ title }) => title).slice(0, 2)).toEqual(['Personal care', 'Everyday activities']);
  expect(groups).toHaveLength(8);
  const filed = groups.filter(({ has_content }) => has_content);
  expect(
    filed.map(({ title, summary, task_schedules, risk_assessments }) => [
      title,
      summary?.summary,
      ...[...task_schedules, ...risk_assessments].map(({ id }) => id),
    ]),
  ).toEqual([
    ['Nutrition and hydration', undefined, 'MEALS', 'choking'],
    ['Medical', 'Two inhalers'],
  ]);
});

// 'choking' appears here although nutrition has it already: the two groupings don't exclude each
// other.
test('additional assessments show where there are risks, also those filed elsewhere; no risk is left out', () => {
  const groups = groupCarePlanByAdditionalAssessmentCategories(plan);
  expect(
    groups.map(({ title, risk_assessments }) => [title, ...risk_assessments.map(({ id }) => id)]),
  ).toEqual([
    ['Waterlow', 'skin'],
    ['Dysphagia', 'choking'],
  ]);
  // Both kinds of group are passed in, so 'skin' and 'choking' count as filed. The three that
  // remain failed for different reasons: the place of the code, the system, and no category at
  // all.
  const [others] = groupOtherRisks(plan, [...groupCarePlanByCategory(plan), ...groups]);
  expect(others?.risk_assessments.map(({ id }) => id)).toEqual([
    'second coding',
    'another system',
    'no category',
  ]);
});
