/*
 * Merges the Spanish tables of all 29 families into one flat object, keyed by the full dotted key.
 * Unlike the English side, there is no function per family: every table is read as soon as this
 * module runs. A new family therefore needs an import and a spread here, besides its entry among
 * the English families.
 */
import aboutMeTexts from './about_me/es';
import assessmentsTexts from './assessments/es';
import bodyMapTexts from './body_map/es';
import carePlanTexts from './care_plan/es';
import careRecipientTexts from './care_recipient/es';
import careRecipientDetailsTexts from './care_recipient_details/es';
import commonTexts from './common/es';
import forbiddenAccessScreenTexts from './forbidden_access_screen/es';
import globalTexts from './global/es';
import logPageTexts from './log_page/es';
import loginTexts from './login/es';
import medicationTexts from './medication/es';
import multiVisitCheckInTexts from './multi_visit_check_in/es';
import navigationTexts from './navigation/es';
import networkStatusTexts from './network_status/es';
import notificationsTexts from './notifications/es';
import passcodeScreenTexts from './passcode_screen/es';
import presenceVerificationTexts from './presence_verification/es';
import profilePageTexts from './profile_page/es';
import reloginTexts from './relogin/es';
import reportDetailsTexts from './report_details/es';
import searchPageTexts from './search_page/es';
import shiftsTexts from './shifts/es';
import spokenTexts from './spoken/es';
import switchAgencyTexts from './switch_agency/es';
import tasksTexts from './tasks/es';
import visitPageTexts from './visit_page/es';
import visitStartTexts from './visit_start/es';
import wellbeingReportTexts from './wellbeing_report/es';

/**
 * The keys keep their family word, such as 'login.or', which is what keeps equal endings apart
 * after the merge. Should two tables hold the same full key, the one spread later wins without an
 * error. The type is inferred, so this object itself demands no particular set of keys.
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
