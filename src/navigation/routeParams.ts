import type { RouteProp } from '@react-navigation/native';
import type { DateTime } from 'luxon';
import type { ImageSourcePropType } from 'react-native';
import type { UnknownAction } from 'redux';
import type { AssessmentSummary, AssessmentType } from '@/domain/assessments';
import type { TimeSlot } from '@/domain/tasks';
import type { SectionKeys } from '@/pages/CareRecipients/aboutMe';
import type { CaregiverSummary } from '@/state/caregivers/caregiversTypes';
import type { VisitValidationOptions } from '@/state/visit/visitTypes';
import type { MainStackScreen, RouteName } from './routes';

/*
 * Routes name records and hold none: a page may stay open for hours, and shows and records the newest that the phone
 * knows.
 */

interface Client {
  careRecipientId: string;
}

/** Doses of one client. */
export interface NamedDoses extends Client {
  doseIds: readonly string[];
}
interface NamedPack extends NamedDoses {
  /** The number that the pack has that day. */
  count: number;
}

/** For the proof of presence of one check-in or check-out. */
export interface PresenceParams {
  verificationType: 'check_in' | 'check_out';
  careRecipientId: string;
  visitId: string;
}

interface DateFilter {
  beginFilterDate?: DateTime;
  endFilterDate?: DateTime;
}

/** Where the carer goes on after a session's tasks. */
type Return = {
  [Name in RouteName]: { returnScreen: Name; returnScreenParams: RouteParams[Name] };
}[RouteName];

interface TabParams {
  Visits: { date?: string } | undefined;
  Shifts: undefined;
  Clients: undefined;
  Log: DateFilter | undefined;
  CircleCareMemberLog: undefined;
  Notifications: undefined;
  Help: undefined;
}

type Assessments = Record<
  Extract<RouteName, (typeof MainStackScreen)[Extract<keyof typeof MainStackScreen, `${string}_ASSESSMENT`>]>,
  Client & { assessmentType: AssessmentType }
>;

/**
 * What each screen is opened with. A stack inside a page whose screens have parameters adds them beside its route names,
 * as `otpScreens.ts` does.
 */
export interface RouteParams extends TabParams, Assessments {
  Home: { [Tab in keyof TabParams]: { screen: Tab; params?: TabParams[Tab] } }[keyof TabParams] | undefined;

  VisitPage: { careRecipientId: string };
  SelectVisitPlan: {
    careRecipientId: string;
    visitId: string;
    visitValidationOptions?: VisitValidationOptions;
  };
  UnselectVisitPlan: { careRecipientId: string; visitId: string; visitPlanId: string };
  JustifyVisitDiscrepancy: {
    visitId: string;
    /** In minutes; more than 0 for a visit that took longer than planned. */
    durationDiscrepancy: number;
  };
  CheckInConfirmation: PresenceParams;
  GeolocationPage: PresenceParams;
  QRPresenceVerification: PresenceParams;
  OTPPresenceVerification: PresenceParams;
  PermissionPrompt: {
    /** Also the heading of the page. */
    type: 'Camera' | 'Location';
    description?: string;
    continueWithoutPermissionText?: string;
    /** What goes on without the permission; it opens the next screen. */
    onContinueWithoutPermissionAction: UnknownAction;
    /** The screen to which both back buttons lead. It keeps its own parameters. */
    onBackButtonPressed: RouteName;
  };

  WellbeingReport: undefined;
  NEWS2: Client;
  SBARD: Client;
  Concerns: { careRecipientId: string };

  VisitSingleTasksList: {
    recipientId: string;
    /** Into which everything is recorded. */
    visitId: string;
    /** The own visit whose tasks are listed. */
    visitPlanId: string;
  };
  RecordUnplannedTask: undefined;
  TaskSessionSelect: { careRecipientId: string } & Return;
  TaskSession: {
    careRecipientId: string;
    /** The client's day, as an ISO date. */
    date: string;
    sessionName: TimeSlot;
  } & Return;

  TodaysMedication: {
    recipientId: string;
    /** 0 for scheduled medicines, 1 for those as needed. */
    initialTab?: 0 | 1;
  };
  MedicationDetails: NamedDoses;
  BodyMapMedicationDetails: NamedDoses;
  TakenMedicationDetails: NamedDoses;
  RecordDose: NamedDoses;
  BlisterPackDetails: NamedPack;
  TakenBlisterPackDetails: NamedPack;
  RecordBlisterPackDose: NamedPack;
  MedicationHistory: { recipientId: string };

  CareRecipient: { careRecipientId: string; fullname: string; visitId?: string | null };
  CareRecipientDetails: { careRecipientId: string };
  CareRecipientUnlinked: undefined;
  SearchPage: undefined;
  AboutMe: Client & { sectionToOpen?: SectionKeys };
  Highlights: Client;

  BetaCarePlan: Client;
  Documents: Client;
  Category: Client & { categoryId: string };
  Document: Client & { fileId: string };
  List: Client;
  MultipleVariantDetail: Client & Pick<AssessmentSummary, 'type' | 'name'>;

  ReportDetails: Client & { reportId: string };
  CaregiverLogPage: { title: string; caregiver: CaregiverSummary };
  FilterModal: DateFilter | undefined;
  /** Photos of one client, where it is known of whom. */
  Gallery: Partial<Client> & { images: { source: ImageSourcePropType }[] };

  Notification: { notificationId: string; agencyId?: string };
  ProfilePage: undefined;
  ProfilePageCamera: undefined;
  Support: undefined;
  Welcome: undefined;
  LiveCareReportsOnBoarding: undefined;
  UpcomingVisits: { careRecipientId?: string } | undefined;

  ShiftDetails: { shiftId: string; shiftName: string };
  ShiftNotes: { shiftId: string; shiftName: string };
  Timesheet: undefined;
  AnnualLeave: { agencyId?: string; absenceId?: string } | undefined;
}

/** For `useRoute`, and for the properties of a page. */
export type PageRoute<Name extends keyof RouteParams> = RouteProp<Pick<RouteParams, Name>>;

/** What opens a screen: its name, and its parameters where it has some. */
export type Opening<Name extends string> = [Name] extends [keyof RouteParams]
  ? undefined extends RouteParams[Name]
    ? [name: Name, params?: RouteParams[Name]]
    : [name: Name, params: RouteParams[Name]]
  : [name: Name, params?: object];

/** Any screen of the table with its parameters, for those that pass it on or keep it for later. */
export type Destination = { [Name in keyof RouteParams]: Opening<Name> }[keyof RouteParams];
