/*
 * Stores the French texts for starting, refusing or undoing the start of a visit, along with the
 * prompts for choosing the right plan or day and agreeing who records in a two-person visit. The
 * sentences do not depend on one another, so one can be reworded alone as long as its key and
 * {{...}} slots survive. The keys are checked against the English table during compilation, and
 * nothing of that table is loaded by this import.
 */
import type english from './en';

/**
 * Names follow 'chez', and 'ce bénéficiaire' in this_care_recipient fits there without change.
 * With {{count}} at 1 the text reads '1 visite prévue', and at 2 '2 visites prévues', which is why
 * the whole sentence exists twice. The dots in the keys do not mean nesting: cancel_check_in holds
 * 'Annuler l’arrivée' while cancel_check_in.title and cancel_check_in.explanation are separate
 * entries beside it. For the plan warning, {{minutes}} decides the figure shown, whatever number
 * the key contains, so a limit of 20 reads 'plus de 20 minutes'.
 */
const texts: Record<keyof typeof english, string> = {
  'visit_start.paired_visit': 'Visite en binôme',
  'visit_start.go_to_visit': 'Voir la visite',
  'visit_start.cancel': 'Annuler',
  'visit_start.finish_or_cancel_visit_before_starting_new_visit':
    'Terminez ou annulez votre visite chez {{firstname}} avant d’en commencer une chez {{otherFirstname}}.',
  'visit_start.finish_visit_before_starting_new_visit':
    'Terminez votre visite chez {{firstname}} avant d’en commencer une chez {{otherFirstname}}.',
  'visit_start.report_missing': 'Il ne reste plus qu’à envoyer le rapport.',
  'visit_start.ok': 'OK',
  'visit_start.unlinked_client': 'Bénéficiaire retiré',
  'visit_start.unlinked_from_client_during_visit':
    'Un bénéficiaire vous a été retiré pendant une visite. Envoyez le rapport avant de commencer une autre visite.',
  'visit_start.this_care_recipient': 'ce bénéficiaire',
  'visit_start.confirm_start_unscheduled_visit': 'Commencer hors planning ?',
  'visit_start.planned_visit':
    'Vous avez {{count}} visite prévue chez {{firstname}} aujourd’hui à {{formattedTimings}}.',
  'visit_start.planned_visit_plural':
    'Vous avez {{count}} visites prévues chez {{firstname}} aujourd’hui à {{formattedTimings}}.',
  'visit_start.view_planned_visits': 'Voir les visites prévues',
  'visit_start.start_unscheduled_visit': 'Visite hors planning',
  'visit_start.selected_visit_time_not_aligned':
    'La visite choisie est prévue dans plus de {{minutesThreshold}} minutes',
  'visit_start.selected_visit_plan_more_than_30_minutes_away':
    'Le plan de visite choisi est prévu à plus de {{minutes}} minutes de votre visite',
  'visit_start.check_selected_visit_plan': 'Vérifiez votre choix.',
  'visit_start.start_visit_plan': 'Commencer la visite',
  'visit_start.go_back': 'Retour',
  'visit_start.unable_to_switch': 'Changement d’agence impossible hors ligne',
  'visit_start.reconnect_to_the_internet':
    'Reconnectez-vous à Internet pour accéder aux visites de vos autres agences.',
  'visit_start.visit_in_a_different_agency': 'Cette visite dépend d’une autre agence',
  'visit_start.you_need_to_switch_agency':
    'Passez sur {{newAgencyName}} pour voir ou commencer cette visite.',
  'visit_start.switch_agency': 'Changer d’agence',
  'visit_start.not_allowed': 'Vous n’êtes pas autorisé à commencer une visite chez {{firstname}}',
  'visit_start.not_allowed_hint': 'Si cette visite vous revient, contactez votre agence.',
  'visit_start.cancel_check_in': 'Annuler l’arrivée',
  'visit_start.cancel_check_in.title': 'Annuler l’arrivée ?',
  'visit_start.cancel_check_in.explanation': 'La visite compte comme non commencée et peut être recommencée.',
  'visit_start.which_visit': 'De quelle visite s’agit-il ?',
  'visit_start.still_in_progress': 'Cette visite est toujours en cours.',
  'visit_start.no_longer_planned': 'Cette visite n’est plus prévue pour vous',
  'visit_start.ended': 'Cette visite a été terminée',
  'visit_start.other_day.title': 'Vous pointez votre arrivée pour une visite prévue le {{date}} à {{time}}',
  'visit_start.other_day.check': 'Vérifiez que vous avez choisi le bon jour.',
  'visit_start.other_day.continue': 'Pointer quand même l’arrivée',
  'visit_start.other_day.todays_visits': 'Aller aux visites du jour',
  'visit_start.double_up.title': 'Une seule aide à domicile doit noter les médicaments et les tâches',
  'visit_start.double_up.agree': 'Mettez-vous d’accord à deux sur qui s’en charge.',
  'visit_start.double_up.confirm': 'J’ai compris',
  'visit_start.wrong_plan': 'Mauvais plan de visite ?',
};

/**
 * The export has the same key type as the German and Spanish tables, so code written against that
 * type can take any of the three.
 */
export default texts;
