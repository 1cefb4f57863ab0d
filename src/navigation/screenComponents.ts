/*
 * Ties each route name to the component that it shows. The tab pages and the tab navigator are
 * imported directly, while the other pages are wrapped by lazyPage, so that their modules are
 * evaluated at the first render and not when the app starts. The table at the end is typed by
 * RouteName, so a route without a component does not compile. Several routes may share one
 * component, as the assessments do.
 */
import type { ComponentType } from 'react';
import { lazyPage } from './lazyPage';
import { MainStackScreen, type RouteName } from './routes';
import TabNavigator from './TabNavigator';
import {
  CareRecipients,
  CareCircleMemberLogPage,
  LogPage,
  NotificationsScreen,
  ShiftsList,
  Support,
  Visits,
} from './tabPages';

/**
 * The wrappers are made once, at module level: a wrapper created during a render would be a new
 * component type each time, and React would throw away the page's state. The loader runs at every
 * render of the page, but require caches the module, so its code is evaluated once. Each path is
 * written out as a literal because the bundler has to find it without running the code.
 */
const VisitPage = lazyPage(() => require('@/pages/Visits/VisitPage'));
/**
 * What require returns is untyped, so the compiler does not check that a page has a default
 * export; a page without one would fail when it is first opened.
 */
const SelectVisitPlan = lazyPage(() => require('@/pages/Visits/SelectVisitPlan'));
const UnselectVisitPlan = lazyPage(() => require('@/pages/Visits/UnselectVisitPlan'));
/**
 * Its route takes a discrepancy in minutes, where a value above 0 means that the visit took longer
 * than planned.
 */
const JustifyVisitDiscrepancy = lazyPage(() => require('@/pages/Visits/JustifyVisitDiscrepancy'));
/**
 * This page and the three ways of verifying presence below take the same parameters: check-in or
 * check-out, the client and the visit.
 */
const CheckInConfirmation = lazyPage(() => require('@/pages/PresenceVerification/CheckInConfirmation'));
/**
 * The component is spelled GeoLocationPage but its route is 'GeolocationPage'; navigation goes by
 * the route's spelling.
 */
const GeoLocationPage = lazyPage(() => require('@/pages/PresenceVerification/GeoLocationPage'));
const QRPresenceVerification = lazyPage(() => require('@/pages/PresenceVerification/QRPresenceVerification'));
const OTPPresenceVerification = lazyPage(() =>
  require('@/pages/PresenceVerification/OTPPresenceVerification'),
);
/**
 * Opened with an action to dispatch when the person goes on without the permission, and with the
 * name of the route that the back buttons lead to.
 */
const PermissionPrompt = lazyPage(() => require('@/pages/PresenceVerification/PermissionPrompt'));
const WellbeingReport = lazyPage(() => require('@/pages/WellbeingReport/WellbeingReport'));
/**
 * Registered under the plain NEWS2 route, so callers open it with a client's id like a single
 * page.
 */
const News2Navigator = lazyPage(() => require('@/pages/News2/News2Navigator'));
const SbardConcernNavigator = lazyPage(() => require('@/pages/Sbard/SbardConcernNavigator'));
const Concerns = lazyPage(() => require('@/pages/Concerns/Concerns'));
const VisitSingleTasksList = lazyPage(() => require('@/pages/Tasks/VisitSingleTasksList'));
const RecordUnplannedTask = lazyPage(() => require('@/pages/Tasks/RecordUnplannedTask'));
/**
 * Both session routes also carry a return screen with its parameters, which has to be passed along
 * for the carer to get back.
 */
const TaskSessionSelect = lazyPage(() => require('@/pages/Tasks/TaskSessionSelect'));
const TaskSession = lazyPage(() => require('@/pages/Tasks/TaskSession'));
/**
 * Takes the client as recipientId, as the medication history does, whereas the dose pages below
 * use careRecipientId.
 */
const TodaysMedication = lazyPage(() => require('@/pages/Medication/lists/TodaysMedication'));
/**
 * The detail pages are given dose ids and no dose records, so what they show has to be looked up
 * by id.
 */
const MedicationDetails = lazyPage(() => require('@/pages/Medication/details/MedicationDetails'));
const BodyMapMedicationDetails = lazyPage(() =>
  require('@/pages/Medication/details/BodyMapMedicationDetails'),
);
/**
 * Blister pack routes need the pack's number for the day besides the dose ids.
 */
const BlisterPackDetails = lazyPage(() => require('@/pages/Medication/details/BlisterPackDetails'));
const TakenMedicationDetails = lazyPage(() => require('@/pages/Medication/details/TakenMedicationDetails'));
const TakenBlisterPackDetails = lazyPage(() => require('@/pages/Medication/details/TakenBlisterPackDetails'));
/**
 * Recording has two separate components: this one for the RecordDose route, and
 * MedicationRecordStack for RecordBlisterPackDose.
 */
const RecordDoseStack = lazyPage(() => require('@/pages/Medication/recording/RecordDoseStack'));
const MedicationRecordStack = lazyPage(() => require('@/pages/Medication/recording/MedicationRecordStack'));
const MedicationHistory = lazyPage(() => require('@/pages/Medication/lists/MedicationHistory'));
const CareRecipient = lazyPage(() => require('@/pages/CareRecipients/CareRecipient'));
const CareRecipientDetails = lazyPage(() => require('@/pages/CareRecipients/CareRecipientDetails'));
/**
 * Opened without parameters, unlike the two client pages above.
 */
const CareRecipientUnlinked = lazyPage(() => require('@/pages/CareRecipients/CareRecipientUnlinked'));
const SearchPage = lazyPage(() => require('@/pages/CareRecipients/SearchPage'));
const AboutMePage = lazyPage(() => require('@/pages/CareRecipients/AboutMePage'));
const Highlights = lazyPage(() => require('@/pages/CareRecipients/Highlights'));
const BetaCarePlan = lazyPage(() => require('@/pages/CarePlan/BetaCarePlan'));
const Category = lazyPage(() => require('@/pages/CarePlan/Category'));
const Documents = lazyPage(() => require('@/pages/CarePlan/Documents'));
/**
 * Named DocumentPage here although its route is 'Document', which keeps the name clear of the
 * global Document type.
 */
const DocumentPage = lazyPage(() => require('@/pages/CarePlan/Document'));
const AllAssessments = lazyPage(() => require('@/pages/Assessments/AllAssessments'));
/**
 * Shown by the MultipleVariantDetail route, despite the likeness of its name to
 * AssessmentWithoutScore.
 */
const AssessmentWithoutScoreListScreen = lazyPage(() =>
  require('@/pages/Assessments/AssessmentWithoutScoreListScreen'),
);
/**
 * Shared by the MentalCapacity and Waterlow routes; the assessmentType parameter tells them apart.
 */
const AssessmentWithScore = lazyPage(() => require('@/pages/Assessments/AssessmentWithScore'));
/**
 * Shared by the Coshh and ConditionSpecific routes.
 */
const AssessmentMultipleVariant = lazyPage(() => require('@/pages/Assessments/AssessmentMultipleVariant'));
/**
 * Serves the remaining assessment routes, from MovingAndHandling to Breathing, so a change to this
 * page reaches all of them.
 */
const AssessmentWithoutScore = lazyPage(() => require('@/pages/Assessments/AssessmentWithoutScore'));
const ReportDetails = lazyPage(() => require('@/pages/CareLog/ReportDetails'));
const CaregiverLogPage = lazyPage(() => require('@/pages/CareLog/CaregiverLogPage'));
/**
 * Its optional begin and end dates have the same type as the parameters of the Log tab, so a
 * filter can be handed from one to the other.
 */
const FilterModal = lazyPage(() => require('@/pages/CareLog/FilterModal'));
/**
 * Shows one notification, by its id; the list of them is the tab page NotificationsScreen.
 */
const SingleNotificationScreen = lazyPage(() => require('@/pages/Notifications/SingleNotificationScreen'));
const ProfilePage = lazyPage(() => require('@/pages/Profile/ProfilePage'));
const ProfilePageCamera = lazyPage(() => require('@/pages/Profile/ProfilePageCamera'));
const Welcome = lazyPage(() => require('@/pages/CareCircle/Welcome'));
const LiveCareReportsOnBoarding = lazyPage(() => require('@/pages/CareCircle/LiveCareReportsOnBoarding'));
/**
 * May be opened with or without a client's id, so the page must cope with both.
 */
const UpcomingVisits = lazyPage(() => require('@/pages/CareCircle/UpcomingVisits'));
/**
 * Shift and Notes serve the ShiftDetails and ShiftNotes routes, and both get the shift's id and
 * name.
 */
const Shift = lazyPage(() => require('@/pages/Shifts/Shift'));
const Notes = lazyPage(() => require('@/pages/Shifts/Notes'));
const Timesheet = lazyPage(() => require('@/pages/Timesheet/Timesheet'));
const AnnualLeave = lazyPage(() => require('@/pages/AnnualLeave/AnnualLeave'));
/**
 * GalleryScreen is a named export, so it is wrapped in an object with the default key that
 * lazyPage reads. The require stays inside the function, which keeps the loading as late as for
 * the other pages.
 */
const GalleryScreen = lazyPage(() => ({ default: require('@/ui/media/GalleryScreen').GalleryScreen }));

/** The component that each route shows. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each page names its own route parameters
export const screenComponents: Record<RouteName, ComponentType<any>> = {
  [MainStackScreen.HOME]: TabNavigator,
  [MainStackScreen.GALLERY]: GalleryScreen,
  [MainStackScreen.VISITS]: Visits,
  [MainStackScreen.SHIFTS_LIST]: ShiftsList,
  [MainStackScreen.CARE_RECIPIENTS]: CareRecipients,
  [MainStackScreen.LOG_PAGE]: LogPage,
  [MainStackScreen.CIRCLE_CARE_MEMBER_LOG_PAGE]: CareCircleMemberLogPage,
  [MainStackScreen.NOTIFICATIONS]: NotificationsScreen,
  [MainStackScreen.VISIT_PAGE]: VisitPage,
  [MainStackScreen.SELECT_VISIT_PLAN]: SelectVisitPlan,
  [MainStackScreen.UNSELECT_VISIT_PLAN]: UnselectVisitPlan,
  [MainStackScreen.JUSTIFY_VISIT_DISCREPANCY]: JustifyVisitDiscrepancy,
  [MainStackScreen.CHECK_IN_CONFIRMATION]: CheckInConfirmation,
  [MainStackScreen.GEO_PRESENCE_VERIFICATION]: GeoLocationPage,
  [MainStackScreen.QR_PRESENCE_VERIFICATION]: QRPresenceVerification,
  [MainStackScreen.OTP_PRESENCE_VERIFICATION]: OTPPresenceVerification,
  [MainStackScreen.PERMISSION_PROMPT]: PermissionPrompt,
  [MainStackScreen.WELLBEING_REPORT]: WellbeingReport,
  [MainStackScreen.NEWS2]: News2Navigator,
  [MainStackScreen.SBARD]: SbardConcernNavigator,
  [MainStackScreen.CONCERNS]: Concerns,
  [MainStackScreen.VISIT_SINGLE_TASKS_LIST]: VisitSingleTasksList,
  [MainStackScreen.RECORD_UNPLANNED_TASK]: RecordUnplannedTask,
  [MainStackScreen.TASK_SESSION_SELECT]: TaskSessionSelect,
  [MainStackScreen.TASK_SESSION]: TaskSession,
  [MainStackScreen.TODAYS_MEDICATION]: TodaysMedication,
  [MainStackScreen.MEDICATION_DETAILS]: MedicationDetails,
  [MainStackScreen.BODY_MAP_MEDICATION_DETAILS]: BodyMapMedicationDetails,
  [MainStackScreen.BLISTER_PACK_DETAILS]: BlisterPackDetails,
  [MainStackScreen.TAKEN_MEDICATION_DETAILS]: TakenMedicationDetails,
  [MainStackScreen.TAKEN_BLISTER_PACK_DETAILS]: TakenBlisterPackDetails,
  [MainStackScreen.RECORD_DOSE]: RecordDoseStack,
  [MainStackScreen.RECORD_BLISTER_PACK_DOSE]: MedicationRecordStack,
  [MainStackScreen.MEDICATION_HISTORY]: MedicationHistory,
  [MainStackScreen.CARE_RECIPIENT]: CareRecipient,
  [MainStackScreen.CARE_RECIPIENT_DETAILS]: CareRecipientDetails,
  [MainStackScreen.CARE_RECIPIENT_UNLINKED]: CareRecipientUnlinked,
  [MainStackScreen.SEARCH_PAGE]: SearchPage,
  [MainStackScreen.ABOUT_ME]: AboutMePage,
  [MainStackScreen.HIGHLIGHTS]: Highlights,
  [MainStackScreen.BETA_CARE_PLAN]: BetaCarePlan,
  [MainStackScreen.CARE_PLAN_CATEGORY]: Category,
  [MainStackScreen.CARE_PLAN_DOCUMENTS]: Documents,
  [MainStackScreen.CARE_PLAN_DOCUMENT]: DocumentPage,
  [MainStackScreen.ASSESSMENTS_LIST]: AllAssessments,
  [MainStackScreen.MULTIPLE_VARIANT_DETAIL]: AssessmentWithoutScoreListScreen,
  [MainStackScreen.MENTAL_CAPACITY_ASSESSMENT]: AssessmentWithScore,
  [MainStackScreen.PRESSURE_ULCERS_ASSESSMENT]: AssessmentWithScore,
  [MainStackScreen.COSHH_ASSESSMENT]: AssessmentMultipleVariant,
  [MainStackScreen.CONDITION_SPECIFIC_ASSESSMENT]: AssessmentMultipleVariant,
  [MainStackScreen.MOVING_AND_HANDLING_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.COMMUNICATION_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.FINANCIAL_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.PERSONAL_CARE_NEEDS_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.EVERYDAY_ACTIVITIES_NEEDS_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.ADMINISTRATIVE_NEEDS_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.MEDICAL_NEEDS_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.SOCIAL_SUPPORT_NEEDS_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.ENVIRONMENTAL_NEEDS_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.PSYCHOLOGICAL_NEEDS_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.NUTRITION_AND_HYDRATION_NEEDS_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.MEDICATION_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.END_OF_LIFE_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.RESTRICTIVE_PRACTICE_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.COVID_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.BEHAVIOUR_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.SEIZURES_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.DYSPHAGIA_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.ENVIRONMENT_AND_FIRE_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.BRADEN_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.ENTERAL_FEEDING_AND_MEDICATION_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.MUST_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.BREATHING_ASSESSMENT]: AssessmentWithoutScore,
  [MainStackScreen.REPORT_DETAILS]: ReportDetails,
  [MainStackScreen.CAREGIVER_LOG_PAGE]: CaregiverLogPage,
  [MainStackScreen.FILTER_MODAL]: FilterModal,
  [MainStackScreen.NOTIFICATION]: SingleNotificationScreen,
  [MainStackScreen.PROFILE_PAGE]: ProfilePage,
  [MainStackScreen.PROFILE_PAGE_CAMERA]: ProfilePageCamera,
  [MainStackScreen.SUPPORT]: Support,
  [MainStackScreen.WELCOME]: Welcome,
  [MainStackScreen.LIVE_CARE_REPORTS_ONBOARDING]: LiveCareReportsOnBoarding,
  [MainStackScreen.UPCOMING_VISITS]: UpcomingVisits,
  [MainStackScreen.SHIFT_DETAILS]: Shift,
  [MainStackScreen.SHIFT_NOTES]: Notes,
  [MainStackScreen.TIMESHEET]: Timesheet,
  [MainStackScreen.ANNUAL_LEAVE]: AnnualLeave,
};
