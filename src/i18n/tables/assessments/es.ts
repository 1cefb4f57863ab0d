/*
 * Holds the Spanish texts for assessments: list headings, names of assessments, and the messages
 * for missing, offline or failed data. It is plain data keyed like its English counterpart, from
 * which it imports the type alone, so the English texts are not loaded through it. The family test
 * expects these keys in the combined Spanish table, which the app fetches once Spanish is wanted.
 * A placeholder is filled by name when a text is asked for: "Valoración: {{assessmentName}}" with
 * "Disfagia" reads "Valoración: Disfagia".
 */
import type english from './en';

/**
 * The Record type makes a missing or misspelt key a compile error, but it can't see inside the
 * texts: placeholders must match the English spelling exactly, down to the small "l" in
 * sectionlabel, though their order in the sentence is free. {{assessmentDate}} names no format, so
 * the date has to arrive already written. Several groups have their own no_assessment_available
 * with different wording, so check the whole key before changing one. Messages address the reader
 * formally, as in "Inténtelo".
 */
const texts: Record<keyof typeof english, string> = {
  'assessments.assessments_without_score_list.medical_condition': 'Patología: {{sectionlabel}}',
  'assessments.assessments_without_score_list.answer_not_shown':
    'Esta respuesta no se puede mostrar en la aplicación.',
  'assessments.assessments_without_score_list.no_assessment_available':
    'No hay ninguna valoración disponible.',
  'assessments.assessments_without_score_list.date_completed': 'Fecha de valoración: {{assessmentDate}}',
  'assessments.assessments_without_score_list.assessor': 'Valorado por:',
  'assessments.assessments_without_score_list.information_not_available': 'información no disponible',
  'assessments.assessments_without_score.no_assessment_available': 'No hay ninguna valoración disponible.',
  'assessments.assessments_with_score_list.no_assessment_available':
    'Valoración no disponible: {{assessmentName}}.',
  'assessments.assessments_multiple_variant.no_assessment_available': 'No hay valoraciones disponibles.',
  'assessments.assessments_multiple_variant.assessment_name': 'Valoración: {{assessmentName}}',
  'assessments.list.view_assessment': 'Ver valoración',
  'assessments.list.no_assessments_available': 'No hay valoraciones terminadas.',
  'assessments.list.offline_status_message': 'No se pueden cargar las valoraciones sin conexión',
  'assessments.list.offline_status_text': 'No se pueden cargar las valoraciones sin conexión.',
  'assessments.list.all_assessments': 'Todas las valoraciones',
  'assessments.list.additional_assessments': 'Otras valoraciones',
  'assessments.list.needs_assessments': 'Valoraciones iniciales',
  'assessments.error_message.error_fetching_assessments':
    'No se han podido cargar las valoraciones de {{careRecipientName}} ({{assessmentName}}). Inténtelo de nuevo más tarde.',
  'assessments.error_message.error_fetching_list':
    'No se han podido cargar las valoraciones de {{careRecipientName}}. Inténtelo de nuevo más tarde.',
  'assessments.assessment_name.personal_care_needs': 'Cuidado personal',
  'assessments.assessment_name.everyday_activities_needs': 'Actividades cotidianas',
  'assessments.assessment_name.social_support_needs': 'Apoyo social',
  'assessments.assessment_name.environmental_needs': 'Entorno',
  'assessments.assessment_name.nutrition_and_hydration_needs': 'Alimentación e hidratación',
  'assessments.assessment_name.medical_needs': 'Atención médica',
  'assessments.assessment_name.administrative_needs': 'Trámites',
  'assessments.assessment_name.psychological_needs': 'Apoyo psicológico',
  'assessments.assessment_name.mental_capacity': 'Capacidad para decidir',
  'assessments.assessment_name.moving_and_handling': 'Movilizaciones',
  'assessments.assessment_name.waterlow': 'Escala de Waterlow',
  'assessments.assessment_name.communication': 'Comunicación',
  'assessments.assessment_name.financial': 'Economía',
  'assessments.assessment_name.medication': 'Medicación',
  'assessments.assessment_name.end_of_life': 'Final de la vida',
  'assessments.assessment_name.covid': 'COVID-19',
  'assessments.assessment_name.environment_and_fire': 'Entorno e incendios',
  'assessments.assessment_name.behaviour': 'Conducta',
  'assessments.assessment_name.seizures': 'Convulsiones',
  'assessments.assessment_name.coshh': 'Control de sustancias peligrosas para la salud (COSHH)',
  'assessments.assessment_name.dysphagia': 'Disfagia',
  'assessments.assessment_name.restrictive_practice': 'Medidas restrictivas',
  'assessments.assessment_name.condition_specific': 'Patología específica',
  'assessments.assessment_name.braden': 'Braden QD',
  'assessments.assessment_name.enteral_feeding_and_medication': 'Nutrición enteral y medicación',
  'assessments.assessment_name.breathing': 'Respiración',
  'assessments.assessment_name.must': 'MUST',
};

/**
 * A default export, because the family test reads the texts from the module's default.
 */
export default texts;
