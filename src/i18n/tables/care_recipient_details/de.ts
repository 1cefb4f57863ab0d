/*
 * Holds the German texts of a care recipient's details: the ways into care plan, assessments and
 * documents, and the labels for personal, medical and pharmacy data. The keys come from the
 * English family through a type-only import, and the placeholders are filled when a text is asked
 * for.
 */
import type english from './en';

/**
 * Keys are flat, since i18n splits them at no separator: all_assessments can be a text itself and
 * also the beginning of all_assessments.description. The two ages don't follow the "_plural" rule.
 * Their number is called years and the second key ends in "_other", which pluralSuffix never
 * returns, so the caller has to name the right key: 1 belongs to "{{years}} Jahr alt", 82 to
 * "{{years}} Jahre alt".
 */
const texts: Record<keyof typeof english, string> = {
  'care_recipient_details.care_plan_data_might_not_be_up_to_date':
    'Der Betreuungsplan ist eventuell nicht aktuell',
  'care_recipient_details.refreshing_list': 'Liste wird aktualisiert',
  'care_recipient_details.view_care_plan_highlights': 'Das Wichtigste im Betreuungsplan ansehen',
  'care_recipient_details.about_firstname': 'Über {{firstname}}',
  'care_recipient_details.client_information': 'Angaben zum Klienten',
  'care_recipient_details.view_about_me': '„Über mich“ ansehen',
  'care_recipient_details.all_assessments': 'Alle Assessments',
  'care_recipient_details.all_assessments.description': 'Erst-Assessments und weitere',
  'care_recipient_details.view_all_assessments': 'Alle Assessments ansehen',
  'care_recipient_details.care_plan_by_category': 'Betreuungsplan nach Kategorie',
  'care_recipient_details.care_plan_by_category.description': 'Überblick, Aufgaben, Risiken',
  'care_recipient_details.view_beta_care_plan_by_category': 'Betreuungsplan nach Kategorie ansehen',
  'care_recipient_details.documents': 'Dokumente',
  'care_recipient_details.view_care_plan_documents': 'Dokumente des Betreuungsplans ansehen',
  'care_recipient_details.about_me_summary_details.pharmacy_name': 'Name der Apotheke',
  'care_recipient_details.about_me_summary_details.pharmacy_phone_number': 'Telefonnummer der Apotheke',
  'care_recipient_details.about_me_summary_details.pharmacy_address': 'Adresse der Apotheke',
  'care_recipient_details.about_me_summary_details.gp': 'Hausarzt',
  'care_recipient_details.about_me_summary_details.phone_number': 'Telefonnummer des Hausarztes',
  'care_recipient_details.profile_header.view_about_me_future_planning': '„Über mich“ ansehen – Vorsorge',
  'care_recipient_details.profile_header.dnacpr': 'Keine Wiederbelebung',
  'care_recipient_details.profile_header.view_about_me_clinical_details':
    '„Über mich“ ansehen – Medizinische Angaben',
  'care_recipient_details.profile_header.allergies': 'Allergien',
  'care_recipient_details.profile_header.age': '{{years}} Jahr alt',
  'care_recipient_details.profile_header.age_other': '{{years}} Jahre alt',
  'care_recipient_details.about_me_summary.preferred_name': 'Rufname',
  'care_recipient_details.about_me_summary.preferred_pronoun': 'Pronomen',
  'care_recipient_details.about_me_summary.care_grade': 'Pflegegrad',
  'care_recipient_details.about_me_summary.primary_phone_number': 'Haupttelefonnummer',
  'care_recipient_details.about_me_summary.address': 'Adresse',
  'care_recipient_details.about_me_summary.access_details': 'Zugang zur Wohnung',
  'care_recipient_details.about_me_summary.pharmacy': 'Apotheke',
  'care_recipient_details.about_me_summary.gp': 'Hausarzt',
};

/**
 * The family test reads this default export and expects its keys in the combined German table.
 */
export default texts;
