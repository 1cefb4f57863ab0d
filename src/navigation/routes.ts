/** Every screen by its route name: the one way to name a screen. */
export const MainStackScreen = {
  // Home and its tabs
  HOME: 'Home',
  VISITS: 'Visits',
  SHIFTS_LIST: 'Shifts',
  CARE_RECIPIENTS: 'Clients',
  LOG_PAGE: 'Log',
  CIRCLE_CARE_MEMBER_LOG_PAGE: 'CircleCareMemberLog',
  NOTIFICATIONS: 'Notifications',
  // Visits, check-in and presence verification
  VISIT_PAGE: 'VisitPage',
  SELECT_VISIT_PLAN: 'SelectVisitPlan',
  UNSELECT_VISIT_PLAN: 'UnselectVisitPlan',
  JUSTIFY_VISIT_DISCREPANCY: 'JustifyVisitDiscrepancy',
  CHECK_IN_CONFIRMATION: 'CheckInConfirmation',
  GEO_PRESENCE_VERIFICATION: 'GeolocationPage',
  QR_PRESENCE_VERIFICATION: 'QRPresenceVerification',
  OTP_PRESENCE_VERIFICATION: 'OTPPresenceVerification',
  PERMISSION_PROMPT: 'PermissionPrompt',
  // Visit report, escalation and concerns
  WELLBEING_REPORT: 'WellbeingReport',
  NEWS2: 'NEWS2',
  SBARD: 'SBARD',
  CONCERNS: 'Concerns',
  // Care tasks
  VISIT_SINGLE_TASKS_LIST: 'VisitSingleTasksList',
  RECORD_UNPLANNED_TASK: 'RecordUnplannedTask',
  TASK_SESSION_SELECT: 'TaskSessionSelect',
  TASK_SESSION: 'TaskSession',
  // Medication
  TODAYS_MEDICATION: 'TodaysMedication',
  MEDICATION_DETAILS: 'MedicationDetails',
  BODY_MAP_MEDICATION_DETAILS: 'BodyMapMedicationDetails',
  BLISTER_PACK_DETAILS: 'BlisterPackDetails',
  TAKEN_MEDICATION_DETAILS: 'TakenMedicationDetails',
  TAKEN_BLISTER_PACK_DETAILS: 'TakenBlisterPackDetails',
  RECORD_DOSE: 'RecordDose',
  RECORD_BLISTER_PACK_DOSE: 'RecordBlisterPackDose',
  MEDICATION_HISTORY: 'MedicationHistory',
  // Care recipients
  CARE_RECIPIENT: 'CareRecipient',
  CARE_RECIPIENT_DETAILS: 'CareRecipientDetails',
  CARE_RECIPIENT_UNLINKED: 'CareRecipientUnlinked',
  SEARCH_PAGE: 'SearchPage',
  ABOUT_ME: 'AboutMe',
  HIGHLIGHTS: 'Highlights',
  // Care plan and assessments
  BETA_CARE_PLAN: 'BetaCarePlan',
  CARE_PLAN_CATEGORY: 'Category',
  CARE_PLAN_DOCUMENTS: 'Documents',
  CARE_PLAN_DOCUMENT: 'Document',
  ASSESSMENTS_LIST: 'List',
  MULTIPLE_VARIANT_DETAIL: 'MultipleVariantDetail',
  MENTAL_CAPACITY_ASSESSMENT: 'MentalCapacity',
  PRESSURE_ULCERS_ASSESSMENT: 'Waterlow',
  COSHH_ASSESSMENT: 'Coshh',
  CONDITION_SPECIFIC_ASSESSMENT: 'ConditionSpecific',
  MOVING_AND_HANDLING_ASSESSMENT: 'MovingAndHandling',
  COMMUNICATION_ASSESSMENT: 'Communication',
  FINANCIAL_ASSESSMENT: 'Financial',
  PERSONAL_CARE_NEEDS_ASSESSMENT: 'PersonalCareNeeds',
  EVERYDAY_ACTIVITIES_NEEDS_ASSESSMENT: 'EverydayActivitiesNeeds',
  ADMINISTRATIVE_NEEDS_ASSESSMENT: 'AdministrativeNeeds',
  MEDICAL_NEEDS_ASSESSMENT: 'MedicalNeeds',
  SOCIAL_SUPPORT_NEEDS_ASSESSMENT: 'SocialSupportNeeds',
  ENVIRONMENTAL_NEEDS_ASSESSMENT: 'EnvironmentalNeeds',
  PSYCHOLOGICAL_NEEDS_ASSESSMENT: 'PsychologicalNeeds',
  NUTRITION_AND_HYDRATION_NEEDS_ASSESSMENT: 'NutritionAndHydrationNeeds',
  MEDICATION_ASSESSMENT: 'Medication',
  END_OF_LIFE_ASSESSMENT: 'EndOfLife',
  RESTRICTIVE_PRACTICE_ASSESSMENT: 'RestrictivePractice',
  COVID_ASSESSMENT: 'Covid',
  BEHAVIOUR_ASSESSMENT: 'Behaviour',
  SEIZURES_ASSESSMENT: 'Seizures',
  DYSPHAGIA_ASSESSMENT: 'Dysphagia',
  ENVIRONMENT_AND_FIRE_ASSESSMENT: 'EnvironmentAndFire',
  BRADEN_ASSESSMENT: 'Braden',
  ENTERAL_FEEDING_AND_MEDICATION_ASSESSMENT: 'EnteralFeedingAndMedication',
  MUST_ASSESSMENT: 'Must',
  BREATHING_ASSESSMENT: 'Breathing',
  // Care log
  REPORT_DETAILS: 'ReportDetails',
  CAREGIVER_LOG_PAGE: 'CaregiverLogPage',
  FILTER_MODAL: 'FilterModal',
  GALLERY: 'Gallery',
  // Notifications, profile and care circle
  NOTIFICATION: 'Notification',
  PROFILE_PAGE: 'ProfilePage',
  PROFILE_PAGE_CAMERA: 'ProfilePageCamera',
  SUPPORT: 'Support',
  WELCOME: 'Welcome',
  LIVE_CARE_REPORTS_ONBOARDING: 'LiveCareReportsOnBoarding',
  UPCOMING_VISITS: 'UpcomingVisits',
  // Shifts, timesheets and leave
  SHIFT_DETAILS: 'ShiftDetails',
  SHIFT_NOTES: 'ShiftNotes',
  TIMESHEET: 'Timesheet',
  ANNUAL_LEAVE: 'AnnualLeave',
} as const;

/**
 * The union of the values above, such as 'Home' | 'Visits', which stays literal because the table
 * is declared as const. A new entry widens it, and the compiler then asks for a component in
 * screenComponents and for parameters in RouteParams. An entry whose key ends in _ASSESSMENT gets
 * its parameters by that ending: a client id and an assessmentType. So renaming such a key changes
 * types elsewhere, even when the route name stays. HELP_TAB is declared apart from the table, so
 * 'Help' is no RouteName: it has parameters and a place among the tabs, but needs no entry in
 * screenComponents.
 */
export type RouteName = (typeof MainStackScreen)[keyof typeof MainStackScreen];

/** The tab with the help for family members. */
export const HELP_TAB = 'Help';

/**
 * Route parameters that carry the care log's date filter.
 * @public
 */
export const FilterConstants = {
  FILTER_START_DATE: 'beginFilterDate',
  FILTER_END_DATE: 'endFilterDate',
} as const;
