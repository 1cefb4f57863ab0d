import aboutMeTexts from './about_me/en';
import assessmentsTexts from './assessments/en';
import bodyMapTexts from './body_map/en';
import carePlanTexts from './care_plan/en';
import careRecipientTexts from './care_recipient/en';
import careRecipientDetailsTexts from './care_recipient_details/en';
import commonTexts from './common/en';
import forbiddenAccessScreenTexts from './forbidden_access_screen/en';
import globalTexts from './global/en';
import logPageTexts from './log_page/en';
import loginTexts from './login/en';
import medicationTexts from './medication/en';
import multiVisitCheckInTexts from './multi_visit_check_in/en';
import navigationTexts from './navigation/en';
import networkStatusTexts from './network_status/en';
import notificationsTexts from './notifications/en';
import passcodeScreenTexts from './passcode_screen/en';
import presenceVerificationTexts from './presence_verification/en';
import profilePageTexts from './profile_page/en';
import reloginTexts from './relogin/en';
import reportDetailsTexts from './report_details/en';
import searchPageTexts from './search_page/en';
import shiftsTexts from './shifts/en';
import switchAgencyTexts from './switch_agency/en';
import tasksTexts from './tasks/en';
import visitPageTexts from './visit_page/en';
import visitStartTexts from './visit_start/en';
import wellbeingReportTexts from './wellbeing_report/en';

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
  ...switchAgencyTexts,
  ...tasksTexts,
  ...visitPageTexts,
  ...visitStartTexts,
  ...wellbeingReportTexts,
};
export default texts;
