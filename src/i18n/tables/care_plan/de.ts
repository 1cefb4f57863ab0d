/*
 * Holds the German texts of the care plan: its highlights, its sections and categories, its
 * documents, and what is shown when content is empty, offline or can't be loaded. It is a flat
 * list under the same keys as the English family, and only the type of that family is imported.
 * The combined German table must contain these keys, and it is fetched when German is first
 * needed, either as the chosen language or as that of the sign-in screens.
 */
import type english from './en';

/**
 * A key added to or removed from the English family has to be changed here too, or this type no
 * longer compiles. The one placeholder, {{careRecipientFirstname}}, must keep its spelling: with
 * "Ann" the text reads "Der Betreuungsplan für Ann ist noch leer." Some texts occur under two
 * keys, such as "Betreuungsplan nach Kategorie" with and without _header, and a new wording has to
 * be made in both. "Wohnumfeld" and "Wohnumfeld und Brandschutz" name two different categories and
 * need to stay distinguishable. Messages address the reader as "Sie".
 */
const texts: Record<keyof typeof english, string> = {
  'care_plan.highlights.title': 'Das Wichtigste',
  'care_plan.beta_care_plan.summary_and_outcomes': 'Zusammenfassung und Ziele',
  'care_plan.beta_care_plan.cannot_view_tasks_offline': 'Aufgaben sind offline nicht verfügbar.',
  'care_plan.beta_care_plan.no_content_available_in_category':
    'In dieser Kategorie des Betreuungsplans ist nichts erfasst.',
  'care_plan.beta_care_plan.tasks': 'Aufgaben',
  'care_plan.beta_care_plan.risks_and_mitigations': 'Risiken und Maßnahmen',
  'care_plan.beta_care_plan.risk_level': 'Risikostufe',
  'care_plan.beta_care_plan.assessments': 'Assessments',
  'care_plan.beta_care_plan.care_plan_by_category': 'Betreuungsplan nach Kategorie',
  'care_plan.beta_care_plan.no_content_in_care_plan':
    'Der Betreuungsplan für {{careRecipientFirstname}} ist noch leer.',
  'care_plan.beta_care_plan.network_not_available':
    'Die Kategorien des Betreuungsplans sind offline nicht verfügbar',
  'care_plan.beta_care_plan.not_loaded':
    'Der Betreuungsplan konnte nicht geladen werden. Bitte versuchen Sie es erneut.',
  'care_plan.beta_care_plan.care_plan_by_category_header': 'Betreuungsplan nach Kategorie',
  'care_plan.beta_care_plan.view_care_plan_category': 'Kategorie des Betreuungsplans ansehen',
  'care_plan.beta_care_plan.initial_categories': 'Grundkategorien',
  'care_plan.beta_care_plan.initial_categories_subtitle': 'Überblick, Aufgaben, Risiken',
  'care_plan.beta_care_plan.additional_categories': 'Weitere Kategorien',
  'care_plan.beta_care_plan.additional_categories_subtitle': 'Risiken',
  'care_plan.beta_care_plan.other_risks': 'Weitere Risiken',
  'care_plan.beta_care_plan_section.no_content_available': 'In diesem Abschnitt ist nichts erfasst.',
  'care_plan.care_plan_by_category.mental_capacity_title': 'Einwilligungsfähigkeit',
  'care_plan.care_plan_by_category.moving_and_handling_title': 'Mobilität und Transfer',
  'care_plan.care_plan_by_category.must_title': 'MUST',
  'care_plan.care_plan_by_category.waterlow_title': 'Waterlow-Skala',
  'care_plan.care_plan_by_category.communication_title': 'Kommunikation',
  'care_plan.care_plan_by_category.financial_title': 'Finanzen',
  'care_plan.care_plan_by_category.medication_title': 'Medikamente',
  'care_plan.care_plan_by_category.end_of_life_title': 'Letzte Lebensphase',
  'care_plan.care_plan_by_category.covid_title': 'COVID-19',
  'care_plan.care_plan_by_category.environment_and_fire_title': 'Wohnumfeld und Brandschutz',
  'care_plan.care_plan_by_category.behaviour_title': 'Verhalten',
  'care_plan.care_plan_by_category.seizures_title': 'Krampfanfälle',
  'care_plan.care_plan_by_category.coshh_title': 'Umgang mit Gefahrstoffen (COSHH)',
  'care_plan.care_plan_by_category.dysphagia_title': 'Schluckstörung',
  'care_plan.care_plan_by_category.restrictive_practice_title': 'Freiheitsentziehende Maßnahmen',
  'care_plan.care_plan_by_category.condition_specific_title': 'Krankheitsspezifisch',
  'care_plan.care_plan_by_category.personal_care_needs_title': 'Körperpflege',
  'care_plan.care_plan_by_category.everyday_activities_needs_title': 'Alltagsaktivitäten',
  'care_plan.care_plan_by_category.social_support_needs_title': 'Soziale Unterstützung',
  'care_plan.care_plan_by_category.environmental_needs_title': 'Wohnumfeld',
  'care_plan.care_plan_by_category.nutrition_and_hydration_needs_title': 'Ernährung und Trinken',
  'care_plan.care_plan_by_category.medical_needs_title': 'Medizinisches',
  'care_plan.care_plan_by_category.administrative_needs_title': 'Organisatorisches',
  'care_plan.care_plan_by_category.psychological_needs_title': 'Psychisches',
  'care_plan.documents.error':
    'Das Dokument konnte nicht geöffnet werden. Bitte gehen Sie zurück und versuchen Sie es erneut.',
  'care_plan.documents.offline': 'Diese Dokumente sehen Sie nur online',
};

/**
 * Exported as a plain object; nested texts and placeholders are resolved later, when i18n is asked
 * for a key.
 */
export default texts;
