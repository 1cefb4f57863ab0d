import type { News2FormKeys } from '@/domain/news2';

/** The routes of the readings end with the reading's key. */
export const News2Screen = {
  index: 'news2_index',
  respiratory_rate: 'news2_respiratory_rate',
  o2_saturation: 'news2_o2_saturation',
  inspired_oxygen: 'news2_inspired_oxygen',
  heart_rate: 'news2_heart_rate',
  systolic_bp: 'news2_systolic_bp',
  consciousness_level: 'news2_consciousness_level',
  body_temperature: 'news2_body_temperature',
  scoring_tools: 'scoring_tools',
  scoring_chart: 'scoring_chart',
  escalation_guidance: 'escalation_guidance',
} as const;

/** Each has a row, a screen and a score of its own. */
export type ScoredKey = Extract<keyof typeof News2Screen, News2FormKeys>;
