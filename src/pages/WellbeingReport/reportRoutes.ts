import { ObservationGrouping } from '@/domain/observationGroupings';

/** The report stack's own page, and the pages inside a section that others return to. */
export const WellbeingStackPages = {
  ReportPage: 'ReportPage',
  MultipleFoodIntake: 'MultipleFoodIntake',
  NHSCovid19SymptomChecker: 'NHSCovid19SymptomChecker',
} as const;

/** Each section is a route of the report stack, named by its grouping. */
export const WellbeingStackScreen = { ...WellbeingStackPages, ...ObservationGrouping } as const;
