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

/** By the first word of their keys. Those of all other words are common. */
export const textFamilies = {
  about_me: () => aboutMeTexts,
  assessments: () => assessmentsTexts,
  body_map: () => bodyMapTexts,
  care_plan: () => carePlanTexts,
  care_recipient: () => careRecipientTexts,
  care_recipient_details: () => careRecipientDetailsTexts,
  common: () => commonTexts,
  forbidden_access_screen: () => forbiddenAccessScreenTexts,
  global: () => globalTexts,
  log_page: () => logPageTexts,
  login: () => loginTexts,
  medication: () => medicationTexts,
  multi_visit_check_in: () => multiVisitCheckInTexts,
  navigation: () => navigationTexts,
  network_status: () => networkStatusTexts,
  notifications: () => notificationsTexts,
  passcode_screen: () => passcodeScreenTexts,
  presence_verification: () => presenceVerificationTexts,
  profile_page: () => profilePageTexts,
  relogin: () => reloginTexts,
  report_details: () => reportDetailsTexts,
  search_page: () => searchPageTexts,
  shifts: () => shiftsTexts,
  switch_agency: () => switchAgencyTexts,
  tasks: () => tasksTexts,
  visit_page: () => visitPageTexts,
  visit_start: () => visitStartTexts,
  wellbeing_report: () => wellbeingReportTexts,
};

type Families = typeof textFamilies;
export type TranslationKey = { [Name in keyof Families]: keyof ReturnType<Families[Name]> }[keyof Families];

const isFamily = (word: string): word is keyof Families => Object.hasOwn(textFamilies, word);

/** A family's file runs when one of its texts is first needed. */
export function englishText(key: string): string | undefined {
  const [word = ''] = key.split('.', 1);
  const texts: Record<string, string> = textFamilies[isFamily(word) ? word : 'common']();
  return texts[key];
}
