/*
 * Provides the French counterpart of the shared messages: a constant lookup object whose required
 * keys come from the type of the English table, with nothing of that table loaded at run time. A
 * message travels from its key to a raw template, and the values named in the template are put in
 * when it is displayed. That makes the placeholder names a contract with the calling code, while
 * the words around them are free to follow French grammar. Some entries hold only a $t(...)
 * reference, so the log-out buttons take their wording from the switch_agency messages and change
 * along with them.
 */
import type english from './en';

/**
 * "Vacation" means a work shift here, while annual leave is "congés"; mixing them up would change
 * what a carer is told. Apostrophes are the curly ’ because a straight one would end these
 * single-quoted strings. The space before a question mark or colon is normal French punctuation,
 * not a slip. French uses the singular for 0 as well as 1, so photo_added keeps {{count}} instead
 * of a fixed 1 and can read "0 photo ajoutée". The _other dose text appends an s to unit, so 4 and
 * "heure" give "Au moins 4 heures entre deux prises."; a unit already in the plural would get a
 * second s.
 */
const texts: Record<keyof typeof english, string> = {
  'annual_leave.loading': 'Chargement de vos congés…',
  'annual_leave.link_text': 'Voir mes congés',
  'annual_leave.page_title': 'Congés',
  'app_start.loading_text.logging_in': 'Connexion en cours…',
  'app_start.loading_text.loading_app_settings': 'Chargement des réglages…',
  'app_start.loading_text.loading_agency_data': 'Chargement des données de l’agence…',
  'app_start.loading_text.loading_clients': 'Chargement des bénéficiaires…',
  'app_start.loading_text.downloading_visits': 'Téléchargement des visites…',
  'app_start.loading_text.loading_visit_activities': 'Chargement des tâches de la visite…',
  'callout.dismiss': 'Fermer',
  'camera.enable_camera_permission': 'Autorisez l’accès à l’appareil photo dans les réglages du téléphone.',
  'camera.grant_access': 'Autoriser l’accès',
  'camera.failed':
    'La photo n’a pas été prise. Vérifiez qu’il reste de la place sur ce téléphone, puis réessayez.',
  'care_plan_limit_reached_popup.title': 'Limite de plans d’aide atteinte',
  'care_plan_limit_reached_popup.description':
    'Pour consulter d’autres plans d’aide hors ligne, téléchargez-les depuis la liste des bénéficiaires. Cela peut ralentir l’application.',
  'care_plan_limit_reached_popup.confirm_read': 'J’ai lu ce message',
  'care_plan_limit_reached_popup.confirm': 'Confirmer',
  'care_recipient_unlinked.forbidden_access':
    'Vous n’avez pas accès à ce bénéficiaire. Voyez avec votre responsable',
  'care_recipient_unlinked.back_to_visits': 'OK, retour aux visites',
  'care_recipient_unlinked.family':
    'Vous ne pouvez plus suivre ici la prise en charge de cette personne. Pour toute question, contactez l’agence.',
  'caregiver.zero_state': 'Rien à afficher pour le moment',
  'check_in_confirmation_page.confirm_check_in':
    'Voulez-vous vraiment pointer votre arrivée et commencer une visite chez {{careRecipientName}} ?',
  'check_in_confirmation_page.confirmed_check_in': 'Oui, pointer l’arrivée',
  'code_push_update.title': 'Mise à jour disponible.',
  'code_push_update.tap_install': 'Touchez pour installer',
  'code_push_update.message':
    'Une nouvelle version d’Orvane est disponible. Redémarrez l’application pour profiter des nouveautés et des améliorations.',
  'code_push_update.update_later': 'Pas maintenant',
  'concerns.concern_type_description.describe_your_concern': 'Décrivez votre signalement',
  'concerns.concern_type_description.concern_type': 'Que voulez-vous signaler ?',
  'concerns.concern_type_description.describe_concern_type':
    'Décrivez le type de signalement en un ou deux mots. Par exemple : comportement, matériel défectueux',
  'concerns.cancel_button_with_popup.confirm_delete_concern':
    'Voulez-vous vraiment supprimer ce signalement ?',
  'concerns.cancel_button_with_popup.delete_concern': 'Supprimer',
  'concerns.cancel_button_with_popup.cancel': 'Annuler',
  'concerns.cancel_button_with_popup.cancel_concern_report': 'Annuler le signalement',
  'date_picker_filter.select_date': 'Choisir une date',
  'date_picker_filter.select_dates': 'Choisir des dates',
  'date_picker_filter.no_date_selected': 'Aucune date choisie',
  'date_picker_filter.clear': 'Effacer',
  'date_picker_filter.clear_selection': 'Effacer la sélection',
  'deep_link_saga.handle_deep_link.log_in_necessary':
    'Connectez-vous pour effectuer cette action, puis réessayez',
  'deep_link_saga.handle_deep_link.forbidden_access': 'Désolé, vous n’avez pas accès à ce bénéficiaire',
  'deep_link_saga.other_agency.title': 'Ce bénéficiaire n’est pas suivi par {{agencyName}}',
  'deep_link_saga.other_agency.subtitle': 'Changez d’agence pour ouvrir le lien.',
  'error_boundary.title': 'Un problème est survenu',
  'error_boundary.subtitle': 'Nous nous en occupons.',
  'error_boundary.button': 'Redémarrer l’application',
  'event_details_care_log.concern_event.concern_type': 'Type de signalement',
  'event_details_care_log.concern_event.body_sites': 'Zones du corps',
  'event_details_care_log.concern_event.privacy_status': 'Confidentialité',
  'event_details_care_log.concern_event.carer_notes': 'Notes de l’intervenant',
  'event_details_care_log.media_item.photo_added': '{{count}} photo ajoutée',
  'event_details_care_log.media_item.photo_added_plural': '{{count}} photos ajoutées',
  'filter_modal.modal_button.apply_filters': 'Appliquer les filtres',
  'filter_modal.header_title.filter_options': 'Options de filtre',
  'filter_modal.sub_header_title.filter': 'Filtrer',
  'forgot_password.header': 'Code d’accès oublié ?',
  'forgot_password.explanation':
    'Demandez à votre agence de réinitialiser votre code d’accès Orvane. Touchez ensuite le bouton ci-dessous pour en créer un nouveau.',
  'forgot_password.cta': 'Créer un nouveau code d’accès',
  'in_progress_visits_banner.x_visits_in_progress': '{{numberOfOngoingVisits}} visites en cours',
  'in_progress_visits_banner.one_visit_in_progress': 'Visite en cours',
  'in_progress_visits_banner.one_shift_in_progress': 'Vacation en cours',
  'in_progress_visits_banner.one_shift_and_one_visit_in_progress': '1 vacation et 1 visite en cours',
  'in_progress_visits_banner.one_shift_and_x_visits_in_progress':
    '1 vacation et {{numberOfOngoingVisits}} visites en cours',
  'in_progress_visits_banner.client_unlinked':
    'Un bénéficiaire vous a été retiré pendant une visite. Touchez ici pour envoyer le rapport.',
  'in_progress_visits_banner.visit_end': 'Fin de la visite : {{time}}',
  'in_progress_visits_banner.submit_report': 'Envoyer le rapport',
  'last_visit_date.no_recent_visit': 'Aucune visite récente',
  'last_visit_date.last_visit': 'Dernière visite {{timeFromNow}} à {{visitHour}}',
  'log_out.visit_in_progress':
    'Vous avez commencé une visite chez {{careRecipientName}}. Terminez-la avant de vous déconnecter.',
  'log_out.visits_in_progress':
    'Vous avez commencé des visites chez {{careRecipientNames}}. Terminez-les avant de vous déconnecter.',
  'log_out.visit_events_in_buffer':
    'Les données de votre visite sont en cours d’enregistrement. Ne vous déconnectez pas et ne désinstallez pas l’application.',
  'log_out.shift_times_in_buffer':
    'Vos heures de vacation sont en cours d’enregistrement. Ne vous déconnectez pas et ne désinstallez pas l’application.',
  'log_out.photo_stays':
    'Une photo n’a pas encore été envoyée. Elle reste sur ce téléphone et ne sera envoyée que lorsque vous vous y reconnecterez.',
  'log_out.cancel': '$t(switch_agency.cancel)',
  'log_out.ok': '$t(switch_agency.ok)',
  'log_out.go_to_visit': '$t(switch_agency.go_to_visit)',
  'log_out.go_to_visits': '$t(switch_agency.go_to_visits)',
  'login_code_input_page.enter_login_code': 'Code de connexion',
  'login_code_input_page.login_code_sent': 'Saisissez le code à 6 chiffres envoyé par SMS au {{phoneNumber}}',
  'login_code_input_page.code_not_received': 'Pas de code reçu ? En envoyer un autre',
  'login_code_input_page.please_wait_for_a_few_minutes':
    'Le code peut mettre quelques minutes à arriver. Patientez avant d’en demander un autre.',
  'login_page.offline_title': 'Vous êtes hors ligne',
  'login_page.offline_warning_text': 'Connectez-vous à Internet pour accéder à Orvane.',
  'event_sender.outcome_refused': 'Votre agence n’a pas reçu cet enregistrement',
  'event_sender.outcome_refused_help':
    'Il a été refusé : ce n’est peut-être plus prévu. Prévenez votre agence. L’application garde l’enregistrement et le renvoie pendant une semaine.',
  'media_sender_saga.generate_snackbar_message.error_message_with_client_name':
    'Désolé, la photo de votre visite chez {{firstname}} {{lastname}} n’a pas pu être envoyée. Ajoutez-la à nouveau.',
  'media_sender_saga.generate_snackbar_message.error_message':
    'Désolé, votre photo n’a pas pu être envoyée. Ajoutez-la à nouveau.',
  'media_sender_saga.photo_refused_with_client_name':
    'Votre agence n’a pas reçu une photo de votre visite chez {{firstname}} {{lastname}} : elle a été refusée pendant une semaine. Dites-lui ce qu’elle montrait.',
  'media_sender_saga.photo_refused':
    'Votre agence n’a pas reçu l’une de vos photos : elle a été refusée pendant une semaine. Dites-lui ce qu’elle montrait.',
  'medication_medication_details.minimum_dose_interval_title': 'Intervalle minimum',
  'medication_medication_details.minimum_dose_interval_content_one':
    'Au moins {{count}} {{unit}} entre deux prises.',
  'medication_medication_details.minimum_dose_interval_content_other':
    'Au moins {{count}} {{unit}}s entre deux prises.',
  'native_update.title': 'Mise à jour disponible.',
  'native_update.required_title': 'Mise à jour nécessaire.',
  'native_update.required_message':
    'Cette version de l’application n’est plus prise en charge. Mettez-la à jour pour continuer à utiliser Orvane.',
  'native_update.message':
    'Une nouvelle version d’Orvane est disponible dans la boutique d’applications. Mettez à jour pour profiter des nouveautés et des améliorations.',
  'native_update.confirm_text': 'Mettre à jour',
  'native_update.dismiss_text': 'Non merci',
  'oauth_saga.login.error': 'Désolé, la connexion a échoué. Vérifiez votre code et réessayez.',
  'oauth_saga.login.failed': 'Désolé, la connexion a échoué. Réessayez.',
  'oauth_saga.login.number_missing':
    'Ce lien ne suffit pas pour vous connecter. Saisissez ici votre numéro de mobile et nous vous enverrons un nouveau code.',
  'oauth_saga.login.link_expired': 'Ce lien n’est plus valable.',
  'oauth_saga.login.signed_in': 'Vous utilisez le compte de {{name}}.',
  'oauth_saga.switch_agency.error': 'Désolé, le changement d’agence a échoué. Réessayez.',
  'oauth_saga.switch_agency.success': 'Vous êtes maintenant sur {{agencyName}}.',
  'oauth_saga.logout.success': 'Déconnexion effectuée.',
  'oauth_saga.challenge.error': 'Désolé, l’envoi du code a échoué. Réessayez.',
  'oauth_saga.challenge.relogin_error':
    'Désolé, nous n’avons pas pu vous envoyer de code. Si votre numéro a changé, prévenez votre agence.',
  'offline_status.do_not_logout_or_uninstall':
    'Ne vous déconnectez pas et ne désinstallez pas l’application pendant l’enregistrement de la visite.',
  'offline_status.visit_data_will_be_saved':
    'La visite sera enregistrée dès votre retour en ligne. D’ici là, ne vous déconnectez pas et ne désinstallez pas l’application.',
  'offline_status.visit_data_will_be_posted': 'La visite sera envoyée dès votre retour en ligne.',
  'offline_status.offline_mode': 'Mode hors ligne',
  'offline_status.saving_visit_data': 'Enregistrement de la visite',
  'offline_status.saving_shift_times': 'Enregistrement des heures de vacation',
  'phone_input.login_with_azure': 'Se connecter avec Azure',
  'phone_input.entire_mobile_number': 'Numéro de portable complet',
  'phone_input.send_me_code': 'Recevoir un code',
  'phone_input.number_not_valid': 'Numéro de téléphone non valide',
  'pull_to_refresh.refreshing': 'Actualisation',
  'pull_to_refresh.cta': 'Tirer pour actualiser',
  'pull_to_refresh.last_updated': 'Dernière mise à jour {{timeFromNow}}.',
  'region_selector.label': 'Région',
  'region_selector.region.united_kingdom': '🇬🇧 Royaume-Uni',
  'region_selector.region.germany': '🇩🇪 Allemagne',
  'seizures.questions.when_did_seizure_take_place': 'Quand la crise a-t-elle eu lieu ?',
  'seizures.questions.how_long_did_seizure_last_for': 'Combien de temps la crise a-t-elle duré ?',
  'seizures.questions.what_happened_before_seizure': 'Que s’est-il passé avant la crise ?',
  'seizures.questions.describe_seizure': 'Décrivez la crise.',
  'seizures.questions.what_happened_after_seizure': 'Que s’est-il passé après la crise ?',
  'seizures.questions.actions': 'Qu’avez-vous fait ?',
  'seizures.cancellation.title': 'Voulez-vous vraiment arrêter de noter cette crise ?',
  shift: 'Vacation',
  'shifts_list.error': 'Nous n’avons pas pu charger vos vacations',
  'shifts_list.no_shifts': 'Aucune vacation prévue {{date, humanDate}}',
  'spinner.syncing': 'Enregistrement…',
  'spinner.synced': 'Enregistré',
  'timesheets.loading': 'Chargement de vos heures…',
  'timesheets.max_date_range': '*8 semaines au maximum',
  visit: 'Visite',
  'visit_list_item.paired_visit_popup.make_sure_you_attend': 'Faites cette visite avec :',
  'visit_saga.concern_raised.alert_raised': 'Une alerte a été envoyée à votre agence.',
  'visit_saga.concern_raised.alert_waits':
    'Pas encore envoyé : votre agence n’est pas prévenue. En cas d’urgence, appelez-la.',
  'visit_saga.visit_completed.report_submitted': 'Votre rapport a bien été envoyé.',
  'visit_saga.not_recorded': 'Non noté : la visite concernée n’est plus ouverte.',
  'visit_saga.not_recorded_after_switch': 'Non noté : une autre visite est ouverte maintenant.',
  'visits.hours': '{{hours}}h',
  'visits.hours_and_minutes': '{{hours}}h {{minutes}}min',
  'visits.minutes': '{{minutes}}min',
  'visits.rota_navigation.planned_visits.error': 'Impossible de charger vos visites prévues. Réessayez.',
  'visits_list.no_visits': 'Aucune visite prévue {{date, humanDate}}',
  'visits_list.offline_alert': 'Vos visites ne sont peut-être pas à jour. Reconnectez-vous à Internet.',
  'visits_list.time_critical': 'Heure à respecter',
  'visits_list_footer.planned_hours_disclaimer':
    'Seules les heures prévues sont affichées, sans les heures confirmées, les visites annulées ou non planifiées, ni les bénéficiaires auxquels vous n’avez plus accès.',
  'visits_list_footer.total_planned_hours': 'Total des heures prévues',
  'visits_list_footer.timesheet_link': 'Voir les heures confirmées',
  'partner_app.go_back': 'Voulez-vous revenir à {{appName}} pour pointer votre départ ?',
  'partner_app.no': 'Non merci',
  'partner_app.open': 'Aller à {{appName}}',
};

/**
 * Limits are written into the sentences as plain text: a 6-digit code, 8 weeks of timesheets, one
 * week of resending. Nothing links them to the code that applies those limits, so a changed limit
 * means editing each language. Near-identical keys differ in advice: oauth_saga.login.error tells
 * the reader to check the code, login.failed only to retry. alert_waits must keep saying that the
 * agency has not been told, as it asks the reader to phone when it is urgent. careRecipientNames
 * is a single placeholder, so several names have to be joined first. Here humanDate output follows
 * "prévue" directly, without brackets, and must read well there.
 */
export default texts;
