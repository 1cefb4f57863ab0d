import { recordsOf } from '@/utils/recordsOf';
import type { ValueOf } from '@/utils/ValueOf';
import type { CodeableConcept } from './codeableConcepts';

export const RiskLevel = {
  high: 'high',
  medium: 'medium',
  low: 'low',
} as const;
export type RiskLevel = ValueOf<typeof RiskLevel>;

/** The coding system of the kinds of assessment. Services write it as a web address that ends so, whatever its host. */
export const ORVANE_CARE_PLAN_CATEGORY_SYSTEM = '/identifiers/2018-09/care-plan-categories';

export interface CareCategorySummary {
  /** The URI of a clinical concept. */
  care_plan_category_id: string;
  summary: string;
}

export interface CarePlanFile {
  care_plan_item_id: string;
  filename: string;
  mime_type: string;
}

export interface RiskAssessment {
  id: string;
  risk: string;
  mitigation?: string | null;
  /** Usually a `RiskLevel`. */
  risk_level?: string | null;
  category?: readonly CodeableConcept[] | null;
}

/** Work that the plan asks for again and again. */
export interface TaskSchedule {
  id: string;
  /** Usually a `TaskCategory`. */
  category_name: string;
  task_description: string;
  note?: string | null;
  code?: CodeableConcept | null;
  category?: CodeableConcept | null;
}

/** What has been agreed about a client's care. */
export interface CarePlanRecord {
  care_category_summaries: readonly CareCategorySummary[];
  files: readonly CarePlanFile[];
  risk_assessments: readonly RiskAssessment[];
  task_schedules: readonly TaskSchedule[];
  [field: string]: unknown;
}

const isReadable = ({ mime_type }: CarePlanFile): boolean =>
  typeof mime_type === 'string' &&
  (mime_type.startsWith('image') || mime_type.toLowerCase() === 'application/pdf');

/** From the answers of the services, without what nobody can look at on a phone. */
export function readCarePlan(
  { history, ...plan }: Record<string, unknown>,
  risks: readonly RiskAssessment[],
  schedules: readonly TaskSchedule[],
): CarePlanRecord {
  return {
    ...plan,
    care_category_summaries: recordsOf<CareCategorySummary>(plan.care_category_summaries),
    files: recordsOf<CarePlanFile>(plan.files).filter(isReadable),
    risk_assessments: risks.map((risk) => ({
      ...risk,
      category: risk.category && recordsOf<CodeableConcept>(risk.category),
    })),
    task_schedules: schedules,
  };
}
