/*
 * Maps the first word of a text key to a function returning the English table for that word, for
 * the families that firstFamilies does not hold. en.ts imports only the type of this object, so
 * TranslationKey covers these keys without pulling this module in at run time. Once the object has
 * been passed to addFamilies, englishText finds the functions here and calls the matching one at
 * each lookup.
 */
import aboutMeTexts from './about_me/en';
import assessmentsTexts from './assessments/en';
import bodyMapTexts from './body_map/en';
import carePlanTexts from './care_plan/en';
import careRecipientTexts from './care_recipient/en';
import careRecipientDetailsTexts from './care_recipient_details/en';
import forbiddenAccessScreenTexts from './forbidden_access_screen/en';
import logPageTexts from './log_page/en';
import medicationTexts from './medication/en';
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
import tasksTexts from './tasks/en';
import visitPageTexts from './visit_page/en';
import wellbeingReportTexts from './wellbeing_report/en';

/** The texts that only a signed-in user reads, by the first word of their keys. */
export const pageFamilies = {
  // Each property name must equal the part before the first dot of its keys, because englishText
  // cuts the key there. The table is named only inside the arrow function, so building this object
  // reads no texts.
  about_me: () => aboutMeTexts,
  assessments: () => assessmentsTexts,
  body_map: () => bodyMapTexts,
  care_plan: () => carePlanTexts,
  care_recipient: () => careRecipientTexts,
  // A key that starts with 'care_recipient_details.' is cut at the dot, not at an underscore, so
  // it leads here and not to care_recipient.
  care_recipient_details: () => careRecipientDetailsTexts,
  forbidden_access_screen: () => forbiddenAccessScreenTexts,
  log_page: () => logPageTexts,
  medication: () => medicationTexts,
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
  tasks: () => tasksTexts,
  visit_page: () => visitPageTexts,
  wellbeing_report: () => wellbeingReportTexts,
};
