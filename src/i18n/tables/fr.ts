/*
 * Builds the single French lookup object by spreading the tables of all 29 families into it. The
 * keys are already complete, family word included, so a text is found by its whole key without
 * choosing a family first. All the tables are read while this module runs, where the English side
 * waits for a lookup to call a family's function.
 */
import aboutMeTexts from './about_me/fr';
import assessmentsTexts from './assessments/fr';
import bodyMapTexts from './body_map/fr';
import carePlanTexts from './care_plan/fr';
import careRecipientTexts from './care_recipient/fr';
import careRecipientDetailsTexts from './care_recipient_details/fr';
import commonTexts from './common/fr';
import forbiddenAccessScreenTexts from './forbidden_access_screen/fr';
import globalTexts from './global/fr';
import logPageTexts from './log_page/fr';
import loginTexts from './login/fr';
import medicationTexts from './medication/fr';
import multiVisitCheckInTexts from './multi_visit_check_in/fr';
import navigationTexts from './navigation/fr';
import networkStatusTexts from './network_status/fr';
import notificationsTexts from './notifications/fr';
import passcodeScreenTexts from './passcode_screen/fr';
import presenceVerificationTexts from './presence_verification/fr';
import profilePageTexts from './profile_page/fr';
import reloginTexts from './relogin/fr';
import reportDetailsTexts from './report_details/fr';
import searchPageTexts from './search_page/fr';
import shiftsTexts from './shifts/fr';
import spokenTexts from './spoken/fr';
import switchAgencyTexts from './switch_agency/fr';
import tasksTexts from './tasks/fr';
import visitPageTexts from './visit_page/fr';
import visitStartTexts from './visit_start/fr';
import wellbeingReportTexts from './wellbeing_report/fr';

/**
 * The order of the spreads matters only if a full key occurs in two tables: then the later one
 * replaces the earlier. No annotation lists the keys expected here, so importing a new family is
 * not enough; its spread has to be added as well.
 */
const texts = {
  ...aboutMeTexts,
  ...assessmentsTexts,
  ...bodyMapTexts,
  ...carePlanTexts,
  ...careRecipientTexts,
  ...careRecipientDetailsTexts,
  ...commonTexts,
  ...forbiddenAccessScreenTexts,
  ...globalTexts,
  ...logPageTexts,
  ...loginTexts,
  ...medicationTexts,
  ...multiVisitCheckInTexts,
  ...navigationTexts,
  ...networkStatusTexts,
  ...notificationsTexts,
  ...passcodeScreenTexts,
  ...presenceVerificationTexts,
  ...profilePageTexts,
  ...reloginTexts,
  ...reportDetailsTexts,
  ...searchPageTexts,
  ...shiftsTexts,
  ...spokenTexts,
  ...switchAgencyTexts,
  ...tasksTexts,
  ...visitPageTexts,
  ...visitStartTexts,
  ...wellbeingReportTexts,
};
export default texts;
