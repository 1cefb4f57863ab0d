/*
 * Builds the German message table by merging the tables of the separate features into one flat
 * object. Each import is a default export whose entries are copied in by a spread when the module
 * loads, so lookups then go through a single object. Merging also puts the common and
 * switch_agency messages side by side, which $t(...) references between features rely on.
 */
import aboutMeTexts from './about_me/de';
import assessmentsTexts from './assessments/de';
import bodyMapTexts from './body_map/de';
import carePlanTexts from './care_plan/de';
import careRecipientTexts from './care_recipient/de';
import careRecipientDetailsTexts from './care_recipient_details/de';
import commonTexts from './common/de';
import forbiddenAccessScreenTexts from './forbidden_access_screen/de';
import globalTexts from './global/de';
import logPageTexts from './log_page/de';
import loginTexts from './login/de';
import medicationTexts from './medication/de';
import multiVisitCheckInTexts from './multi_visit_check_in/de';
import navigationTexts from './navigation/de';
import networkStatusTexts from './network_status/de';
import notificationsTexts from './notifications/de';
import passcodeScreenTexts from './passcode_screen/de';
import presenceVerificationTexts from './presence_verification/de';
import profilePageTexts from './profile_page/de';
import reloginTexts from './relogin/de';
import reportDetailsTexts from './report_details/de';
import searchPageTexts from './search_page/de';
import shiftsTexts from './shifts/de';
import spokenTexts from './spoken/de';
import switchAgencyTexts from './switch_agency/de';
import tasksTexts from './tasks/de';
import visitPageTexts from './visit_page/de';
import visitStartTexts from './visit_start/de';
import wellbeingReportTexts from './wellbeing_report/de';

/**
 * Spread order matters only when two tables share a key: the later one wins, and TypeScript
 * reports nothing. If commonTexts and shiftsTexts both had "shift", the value from shiftsTexts
 * would be used. Feature prefixes in the keys keep such clashes away, so give new keys one. A new
 * feature table needs both an import and a spread here.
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
/**
 * The type is inferred from the spreads, with no check against the English keys at this level; a
 * feature table left out above compiles here, and its messages are simply absent from the result.
 */
export default texts;
