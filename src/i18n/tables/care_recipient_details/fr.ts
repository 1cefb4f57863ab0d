/*
 * Supplies the French labels for a client's details, from the care plan links and assessments to
 * the profile header and personal summary. The import is erased along with the types, so this
 * table can be loaded without the English one. It is a flat map with no logic: a lookup gets a
 * template, and the caller has to provide firstname or years where the text has that slot.
 */
import type english from './en';

/**
 * Dots in the keys are part of the name, not levels: all_assessments has its own text next to
 * all_assessments.description, so nesting by dots would make one key both a string and an object.
 * Apostrophes are typographic (d’aide), since a straight one would end the single-quoted string. «
 * Qui est {{firstname}} ? » works for any name, where a phrase with « de » would need « d’ »
 * before a vowel. The age forms differ only in an/ans: 1 gives « 1 an », 40 gives « 40 ans ».
 */
const texts: Record<keyof typeof english, string> = {
  'care_recipient_details.care_plan_data_might_not_be_up_to_date':
    'Le plan d’aide n’est peut-être pas à jour',
  'care_recipient_details.refreshing_list': 'Actualisation',
  'care_recipient_details.view_care_plan_highlights': 'Voir les points clés du plan d’aide',
  'care_recipient_details.about_firstname': 'Qui est {{firstname}} ?',
  'care_recipient_details.client_information': 'Infos bénéficiaire',
  'care_recipient_details.view_about_me': 'Voir « À propos de moi »',
  'care_recipient_details.all_assessments': 'Toutes les évaluations',
  'care_recipient_details.all_assessments.description': 'Initiales et complémentaires',
  'care_recipient_details.view_all_assessments': 'Voir toutes les évaluations',
  'care_recipient_details.care_plan_by_category': 'Plan d’aide par catégorie',
  'care_recipient_details.care_plan_by_category.description': 'Résumé, tâches et risques',
  'care_recipient_details.view_beta_care_plan_by_category': 'Voir le plan d’aide par catégorie',
  'care_recipient_details.documents': 'Documents',
  'care_recipient_details.view_care_plan_documents': 'Voir les documents du plan d’aide',
  'care_recipient_details.about_me_summary_details.pharmacy_name': 'Nom de la pharmacie',
  'care_recipient_details.about_me_summary_details.pharmacy_phone_number': 'Téléphone de la pharmacie',
  'care_recipient_details.about_me_summary_details.pharmacy_address': 'Adresse de la pharmacie',
  'care_recipient_details.about_me_summary_details.gp': 'Médecin traitant',
  'care_recipient_details.about_me_summary_details.phone_number': 'Téléphone du médecin',
  'care_recipient_details.profile_header.view_about_me_future_planning':
    'Voir « À propos de moi » : volontés pour l’avenir',
  'care_recipient_details.profile_header.dnacpr': 'Ne pas réanimer',
  'care_recipient_details.profile_header.view_about_me_clinical_details':
    'Voir « À propos de moi » : informations médicales',
  'care_recipient_details.profile_header.allergies': 'Allergies',
  'care_recipient_details.profile_header.age': '{{years}} an',
  'care_recipient_details.profile_header.age_other': '{{years}} ans',
  'care_recipient_details.about_me_summary.preferred_name': 'Nom souhaité',
  'care_recipient_details.about_me_summary.preferred_pronoun': 'Pronom souhaité',
  'care_recipient_details.about_me_summary.care_grade': 'Niveau de dépendance',
  'care_recipient_details.about_me_summary.primary_phone_number': 'Téléphone principal',
  'care_recipient_details.about_me_summary.address': 'Adresse',
  'care_recipient_details.about_me_summary.access_details': 'Accès au domicile',
  'care_recipient_details.about_me_summary.pharmacy': 'Pharmacie',
  'care_recipient_details.about_me_summary.gp': 'Médecin traitant',
};

export default texts;
