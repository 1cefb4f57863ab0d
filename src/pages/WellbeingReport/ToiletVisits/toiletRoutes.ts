export const MultipleToiletScreen = {
  MULTIPLE_TOILET: 'MultipleToilet-MultipleToilet',
  SINGLE_TOILET: 'MultipleToilet-SingleToilet',
} as const;

/** The kinds of record, each of which is also the route of its form. */
export const toiletKinds = [
  'toilet_visit_recorded',
  'catheter_observation',
  'incontinence_pad_observation',
  'stoma_bag_observation',
] as const;
export type ToiletKind = (typeof toiletKinds)[number];

export const TOILET_VISIT_RECORDED_V2_SCREEN_NAME = 'toilet_visit_recorded_v2';
