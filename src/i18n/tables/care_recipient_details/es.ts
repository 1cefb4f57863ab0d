/*
 * Holds the Spanish wording for a client's details: section titles, link labels, the age and the
 * contact fields. The English table is imported only as a type, so it supplies the list of keys
 * without its texts being loaded at runtime. Lookups go by key on the exported object, and the
 * {{...}} slots are filled in at that time, not here.
 */
import type english from './en';

/**
 * A key missing here, or one the English table lacks, fails type checking, but wording and
 * placeholder names are plain strings that go unchecked. The age has two forms that both print
 * years: 1 gives «1 año», 82 with the _other key gives «82 años». The phone_number under
 * about_me_summary_details is the doctor's, while primary_phone_number is the main one. Both gp
 * labels read «Médico», so change them together.
 */
const texts: Record<keyof typeof english, string> = {
  'care_recipient_details.care_plan_data_might_not_be_up_to_date':
    'El plan de cuidados puede no estar actualizado',
  'care_recipient_details.refreshing_list': 'Actualizando la lista',
  'care_recipient_details.view_care_plan_highlights': 'Ver lo más importante del plan de cuidados',
  'care_recipient_details.about_firstname': 'Sobre {{firstname}}',
  'care_recipient_details.client_information': 'Información del usuario',
  'care_recipient_details.view_about_me': 'Ver «Sobre mí»',
  'care_recipient_details.all_assessments': 'Todas las valoraciones',
  'care_recipient_details.all_assessments.description': 'Iniciales y otras',
  'care_recipient_details.view_all_assessments': 'Ver todas las valoraciones',
  'care_recipient_details.care_plan_by_category': 'Plan de cuidados por categorías',
  'care_recipient_details.care_plan_by_category.description': 'Resumen, tareas y riesgos',
  'care_recipient_details.view_beta_care_plan_by_category': 'Ver el plan de cuidados por categorías',
  'care_recipient_details.documents': 'Documentos',
  'care_recipient_details.view_care_plan_documents': 'Ver los documentos del plan de cuidados',
  'care_recipient_details.about_me_summary_details.pharmacy_name': 'Nombre de la farmacia',
  'care_recipient_details.about_me_summary_details.pharmacy_phone_number': 'Teléfono de la farmacia',
  'care_recipient_details.about_me_summary_details.pharmacy_address': 'Dirección de la farmacia',
  'care_recipient_details.about_me_summary_details.gp': 'Médico',
  'care_recipient_details.about_me_summary_details.phone_number': 'Teléfono del médico',
  'care_recipient_details.profile_header.view_about_me_future_planning':
    'Ver «Sobre mí»: planificación futura',
  'care_recipient_details.profile_header.dnacpr': 'No reanimar',
  'care_recipient_details.profile_header.view_about_me_clinical_details': 'Ver «Sobre mí»: datos clínicos',
  'care_recipient_details.profile_header.allergies': 'Alergias',
  'care_recipient_details.profile_header.age': '{{years}} año',
  'care_recipient_details.profile_header.age_other': '{{years}} años',
  'care_recipient_details.about_me_summary.preferred_name': 'Nombre preferido',
  'care_recipient_details.about_me_summary.preferred_pronoun': 'Pronombre preferido',
  'care_recipient_details.about_me_summary.care_grade': 'Grado de dependencia',
  'care_recipient_details.about_me_summary.primary_phone_number': 'Teléfono principal',
  'care_recipient_details.about_me_summary.address': 'Dirección',
  'care_recipient_details.about_me_summary.access_details': 'Acceso al domicilio',
  'care_recipient_details.about_me_summary.pharmacy': 'Farmacia',
  'care_recipient_details.about_me_summary.gp': 'Médico',
};

export default texts;
