/*
 * Maps the app's shared message keys to German, covering loading texts, login and log-out, visits
 * and shifts, concerns, seizures, photos, updates and offline notices. It has no logic: a lookup
 * takes the string for a key, fills its {{...}} slots and follows any $t(...) reference. The
 * English table is a type-only import that fixes which keys must exist, so a key is added there
 * first and then translated here. Where the reader is addressed it is with the formal Sie, a visit
 * is an Einsatz, an agency a Pflegedienst and a concern a Vorkommnis; keep new texts to those
 * words.
 */
import type english from './en';

/**
 * The annotation makes the compiler reject a missing or surplus key, yet a misspelt placeholder
 * passes and would leave its slot unfilled, so copy slot names exactly. In {{date, humanDate}} the
 * part after the comma names a formatter and must not be translated. The four log_out values of
 * the form $t(switch_agency...) are references, so those buttons take their wording from the
 * switch_agency keys. last_visit_date.last_visit adds „Uhr“ itself: timeFromNow „gestern“ and
 * visitHour „14:30“ give „Letzter Einsatz gestern um 14:30 Uhr“, so visitHour must come without
 * that word.
 */
const texts: Record<keyof typeof english, string> = {
  'annual_leave.loading': 'Urlaub wird geladen …',
  'annual_leave.link_text': 'Urlaub ansehen',
  'annual_leave.page_title': 'Urlaub',
  'app_start.loading_text.logging_in': 'Sie werden angemeldet …',
  'app_start.loading_text.loading_app_settings': 'Einstellungen werden geladen …',
  'app_start.loading_text.loading_agency_data': 'Pflegedienst wird geladen …',
  'app_start.loading_text.loading_clients': 'Klienten werden geladen …',
  'app_start.loading_text.downloading_visits': 'Einsätze werden geladen …',
  'app_start.loading_text.loading_visit_activities': 'Aufgaben werden geladen …',
  'callout.dismiss': 'Schließen',
  'camera.enable_camera_permission':
    'Bitte erlauben Sie den Zugriff auf die Kamera in den Geräteeinstellungen.',
  'camera.grant_access': 'Zugriff erlauben',
  'camera.failed':
    'Das Foto wurde nicht aufgenommen. Prüfen Sie, ob auf diesem Telefon noch Platz ist, und versuchen Sie es erneut.',
  'care_plan_limit_reached_popup.title': 'Limit für Betreuungspläne erreicht',
  'care_plan_limit_reached_popup.description':
    'Sie können in Ihrer Klientenliste weitere Betreuungspläne herunterladen, um sie offline zu nutzen. Dadurch kann die App langsamer werden.',
  'care_plan_limit_reached_popup.confirm_read': 'Ich habe diese Nachricht gelesen',
  'care_plan_limit_reached_popup.confirm': 'Bestätigen',
  'care_recipient_unlinked.forbidden_access':
    'Sie haben keinen Zugriff auf diese Person. Bitte fragen Sie Ihre Einsatzleitung',
  'care_recipient_unlinked.back_to_visits': 'OK, zurück zu den Einsätzen',
  'care_recipient_unlinked.family':
    'Sie können die Betreuung dieser Person hier nicht mehr verfolgen. Bei Fragen wenden Sie sich bitte an den Pflegedienst.',
  'caregiver.zero_state': 'Hier gibt es gerade nichts anzuzeigen',
  'check_in_confirmation_page.confirm_check_in':
    'Möchten Sie einchecken und den Einsatz bei {{careRecipientName}} starten?',
  'check_in_confirmation_page.confirmed_check_in': 'Ja, einchecken',
  'code_push_update.title': 'Update verfügbar.',
  'code_push_update.tap_install': 'Zum Installieren tippen',
  'code_push_update.message':
    'Für die Orvane-App gibt es ein Update. Starten Sie neu, um die neuesten Funktionen und Verbesserungen zu erhalten.',
  'code_push_update.update_later': 'Nicht jetzt',
  'concerns.concern_type_description.describe_your_concern': 'Beschreiben Sie das Vorkommnis',
  'concerns.concern_type_description.concern_type': 'Was möchten Sie melden?',
  'concerns.concern_type_description.describe_concern_type':
    'Beschreiben Sie die Art des Vorkommnisses in ein, zwei Wörtern, zum Beispiel „Verhalten“ oder „defektes Hilfsmittel“',
  'concerns.cancel_button_with_popup.confirm_delete_concern':
    'Möchten Sie dieses Vorkommnis wirklich löschen?',
  'concerns.cancel_button_with_popup.delete_concern': 'Vorkommnis löschen',
  'concerns.cancel_button_with_popup.cancel': 'Abbrechen',
  'concerns.cancel_button_with_popup.cancel_concern_report': 'Meldung abbrechen',
  'date_picker_filter.select_date': 'Datum auswählen',
  'date_picker_filter.select_dates': 'Zeitraum auswählen',
  'date_picker_filter.no_date_selected': 'Kein Datum ausgewählt',
  'date_picker_filter.clear': 'Leeren',
  'date_picker_filter.clear_selection': 'Auswahl aufheben',
  'deep_link_saga.handle_deep_link.log_in_necessary':
    'Dafür müssen Sie angemeldet sein. Bitte melden Sie sich an und versuchen Sie es erneut',
  'deep_link_saga.handle_deep_link.forbidden_access': 'Sie haben leider keinen Zugriff auf diese Person',
  'deep_link_saga.other_agency.title': 'Diese Person wird nicht von {{agencyName}} betreut',
  'deep_link_saga.other_agency.subtitle': 'Wechseln Sie den Pflegedienst, um den Link zu öffnen.',
  'error_boundary.title': 'Da ist etwas schiefgegangen',
  'error_boundary.subtitle': 'Wir kümmern uns darum.',
  'error_boundary.button': 'App neu starten',
  'event_details_care_log.concern_event.concern_type': 'Art des Vorkommnisses',
  'event_details_care_log.concern_event.body_sites': 'Körperstellen',
  'event_details_care_log.concern_event.privacy_status': 'Sichtbarkeit',
  'event_details_care_log.concern_event.carer_notes': 'Notizen der Betreuungskraft',
  'event_details_care_log.media_item.photo_added': '1 Foto hinzugefügt',
  'event_details_care_log.media_item.photo_added_plural': '{{count}} Fotos hinzugefügt',
  'filter_modal.modal_button.apply_filters': 'Filter anwenden',
  'filter_modal.header_title.filter_options': 'Filteroptionen',
  'filter_modal.sub_header_title.filter': 'Filtern',
  'forgot_password.header': 'PIN vergessen?',
  'forgot_password.explanation':
    'Bitten Sie Ihren Pflegedienst, Ihre Orvane-PIN zurückzusetzen. Tippen Sie dann unten, um eine neue zu erstellen.',
  'forgot_password.cta': 'Neue PIN erstellen',
  'in_progress_visits_banner.x_visits_in_progress': '{{numberOfOngoingVisits}} laufende Einsätze',
  'in_progress_visits_banner.one_visit_in_progress': 'Laufender Einsatz',
  'in_progress_visits_banner.one_shift_in_progress': 'Laufende Schicht',
  'in_progress_visits_banner.one_shift_and_one_visit_in_progress': '1 Schicht und 1 Einsatz laufen',
  'in_progress_visits_banner.one_shift_and_x_visits_in_progress':
    '1 Schicht und {{numberOfOngoingVisits}} Einsätze laufen',
  'in_progress_visits_banner.client_unlinked':
    'Der Klient Ihres laufenden Einsatzes ist Ihnen nicht mehr zugeordnet. Tippen Sie hier, um den Bericht zu senden.',
  'in_progress_visits_banner.visit_end': 'Ende des Einsatzes: {{time}}',
  'in_progress_visits_banner.submit_report': 'Bericht senden',
  'last_visit_date.no_recent_visit': 'Kein Einsatz in letzter Zeit',
  'last_visit_date.last_visit': 'Letzter Einsatz {{timeFromNow}} um {{visitHour}} Uhr',
  'log_out.visit_in_progress':
    'Ihr Einsatz bei {{careRecipientName}} läuft noch. Bitte schließen Sie ihn ab, bevor Sie sich abmelden.',
  'log_out.visits_in_progress':
    'Ihre Einsätze bei {{careRecipientNames}} laufen noch. Bitte schließen Sie sie ab, bevor Sie sich abmelden.',
  'log_out.visit_events_in_buffer':
    'Ihre Einsatzdaten werden noch gespeichert. Bitte melden Sie sich nicht ab und löschen Sie die App nicht.',
  'log_out.shift_times_in_buffer':
    'Ihre Schichtzeiten werden noch gespeichert. Bitte melden Sie sich nicht ab und löschen Sie die App nicht.',
  'log_out.photo_stays':
    'Ein Foto wurde noch nicht gesendet. Es bleibt auf diesem Telefon und wird erst gesendet, wenn Sie sich hier wieder anmelden.',
  'log_out.cancel': '$t(switch_agency.cancel)',
  'log_out.ok': '$t(switch_agency.ok)',
  'log_out.go_to_visit': '$t(switch_agency.go_to_visit)',
  'log_out.go_to_visits': '$t(switch_agency.go_to_visits)',
  'login_code_input_page.enter_login_code': 'Code eingeben',
  'login_code_input_page.login_code_sent':
    'Bitte geben Sie den 6-stelligen Code ein, den wir per SMS an {{phoneNumber}} geschickt haben',
  'login_code_input_page.code_not_received': 'Keinen Code erhalten? Neuen anfordern',
  'login_code_input_page.please_wait_for_a_few_minutes':
    'Es kann einige Minuten dauern, bis der Code ankommt. Bitte warten Sie, bevor Sie einen neuen anfordern.',
  'login_page.offline_title': 'Sie sind offline',
  'login_page.offline_warning_text': 'Gehen Sie online, um sich bei Orvane anzumelden.',
  'event_sender.outcome_refused': 'Dieser Eintrag fehlt im Büro',
  'event_sender.outcome_refused_help':
    'Er wurde abgelehnt: Vielleicht steht das nicht mehr im Plan. Bitte sagen Sie im Büro Bescheid. Die App bewahrt den Eintrag auf und schickt ihn eine Woche lang erneut.',
  'media_sender_saga.generate_snackbar_message.error_message_with_client_name':
    'Ihr Bild vom Einsatz bei {{firstname}} {{lastname}} konnte nicht hochgeladen werden. Bitte fügen Sie es erneut hinzu.',
  'media_sender_saga.generate_snackbar_message.error_message':
    'Ihr Bild kann gerade nicht hochgeladen werden. Bitte fügen Sie es erneut hinzu.',
  'media_sender_saga.photo_refused_with_client_name':
    'Ein Foto von Ihrem Einsatz bei {{firstname}} {{lastname}} ist nicht im Büro angekommen: Es wurde eine Woche lang abgelehnt. Bitte sagen Sie dort, was darauf zu sehen war.',
  'media_sender_saga.photo_refused':
    'Eines Ihrer Fotos ist nicht im Büro angekommen: Es wurde eine Woche lang abgelehnt. Bitte sagen Sie dort, was darauf zu sehen war.',
  'medication_medication_details.minimum_dose_interval_title': 'Mindestabstand',
  'medication_medication_details.minimum_dose_interval_content_one':
    'Mindestens {{count}} {{unit}} zwischen zwei Dosen.',
  'medication_medication_details.minimum_dose_interval_content_other':
    'Mindestens {{count}} {{unit}} zwischen zwei Dosen.',
  'native_update.title': 'Update verfügbar.',
  'native_update.required_title': 'Update erforderlich.',
  'native_update.required_message':
    'Diese Version wird nicht mehr unterstützt. Bitte aktualisieren Sie die App, um Orvane weiter zu nutzen.',
  'native_update.message':
    'Im Store gibt es ein Update für die Orvane-App. Aktualisieren Sie, um die neuesten Funktionen und Verbesserungen zu erhalten.',
  'native_update.confirm_text': 'Aktualisieren',
  'native_update.dismiss_text': 'Nein danke',
  'oauth_saga.login.error':
    'Die Anmeldung hat nicht geklappt. Bitte prüfen Sie den Code und versuchen Sie es erneut.',
  'oauth_saga.login.failed': 'Die Anmeldung hat nicht geklappt. Bitte erneut versuchen.',
  'oauth_saga.login.number_missing':
    'Dieser Link allein reicht nicht zum Anmelden. Geben Sie hier Ihre Handynummer ein, dann erhalten Sie einen neuen Code.',
  'oauth_saga.login.link_expired': 'Dieser Link gilt nicht mehr.',
  'oauth_saga.login.signed_in': 'Sie sind als {{name}} angemeldet.',
  'oauth_saga.switch_agency.error':
    'Der Wechsel des Pflegedienstes hat nicht geklappt. Bitte erneut versuchen.',
  'oauth_saga.switch_agency.success': 'Gewechselt zu {{agencyName}}.',
  'oauth_saga.logout.success': 'Sie wurden abgemeldet.',
  'oauth_saga.challenge.error': 'Der Code konnte nicht gesendet werden. Bitte erneut versuchen.',
  'oauth_saga.challenge.relogin_error':
    'Der Code konnte nicht gesendet werden. Hat sich Ihre Nummer geändert? Dann informieren Sie Ihren Pflegedienst.',
  'offline_status.do_not_logout_or_uninstall':
    'Bitte nicht abmelden und die App nicht löschen, solange Einsatzdaten gespeichert werden.',
  'offline_status.visit_data_will_be_saved':
    'Ihre Einsatzdaten werden gespeichert, sobald Sie wieder online sind. Bis dahin bitte nicht abmelden und die App nicht löschen.',
  'offline_status.visit_data_will_be_posted':
    'Ihre Einsatzdaten werden gesendet, sobald Sie wieder online sind.',
  'offline_status.offline_mode': 'Offline-Modus',
  'offline_status.saving_visit_data': 'Einsatzdaten werden gespeichert',
  'offline_status.saving_shift_times': 'Schichtzeiten werden gespeichert',
  'phone_input.login_with_azure': 'Mit Azure anmelden',
  'phone_input.entire_mobile_number': 'Vollständige Handynummer',
  'phone_input.send_me_code': 'Code anfordern',
  'phone_input.number_not_valid': 'Die Telefonnummer ist ungültig',
  'pull_to_refresh.refreshing': 'Wird aktualisiert',
  'pull_to_refresh.cta': 'Zum Aktualisieren ziehen',
  'pull_to_refresh.last_updated': 'Zuletzt aktualisiert {{timeFromNow}}.',
  'region_selector.label': 'Region',
  'region_selector.region.united_kingdom': '🇬🇧 Vereinigtes Königreich',
  'region_selector.region.germany': '🇩🇪 Deutschland',
  'seizures.questions.when_did_seizure_take_place': 'Wann war der Krampfanfall?',
  'seizures.questions.how_long_did_seizure_last_for': 'Wie lange dauerte der Krampfanfall?',
  'seizures.questions.what_happened_before_seizure': 'Was geschah vor dem Krampfanfall?',
  'seizures.questions.describe_seizure': 'Beschreiben Sie den Krampfanfall.',
  'seizures.questions.what_happened_after_seizure': 'Was geschah nach dem Krampfanfall?',
  'seizures.questions.actions': 'Was haben Sie unternommen?',
  'seizures.cancellation.title': 'Möchten Sie diesen Krampfanfall wirklich nicht weiter erfassen?',
  shift: 'Schicht',
  'shifts_list.error': 'Ihre Schichten konnten nicht geladen werden',
  'shifts_list.no_shifts': 'Keine Schichten geplant für {{date, humanDate}}',
  'spinner.syncing': 'Speichert …',
  'spinner.synced': 'Gespeichert',
  'timesheets.loading': 'Stundenzettel werden geladen …',
  'timesheets.max_date_range': '*Höchstens 8 Wochen auswählbar',
  visit: 'Einsatz',
  'visit_list_item.paired_visit_popup.make_sure_you_attend': 'Diesen Einsatz machen Sie gemeinsam mit:',
  'visit_saga.concern_raised.alert_raised': 'Meldung an den Pflegedienst erstellt.',
  'visit_saga.concern_raised.alert_waits':
    'Noch nicht gesendet: Ihr Pflegedienst weiß nichts davon. Rufen Sie an, wenn es dringend ist.',
  'visit_saga.visit_completed.report_submitted': 'Ihr Bericht wurde gesendet.',
  'visit_saga.not_recorded': 'Nicht erfasst: Der zugehörige Einsatz ist nicht mehr geöffnet.',
  'visit_saga.not_recorded_after_switch': 'Nicht erfasst: Jetzt ist ein anderer Einsatz geöffnet.',
  'visits.hours': '{{hours}} h',
  'visits.hours_and_minutes': '{{hours}} h {{minutes}} min',
  'visits.minutes': '{{minutes}} min',
  'visits.rota_navigation.planned_visits.error':
    'Ihre geplanten Einsätze konnten nicht geladen werden. Bitte erneut versuchen',
  'visits_list.no_visits': 'Keine Einsätze geplant für {{date, humanDate}}',
  'visits_list.offline_alert': 'Ihr Dienstplan ist eventuell nicht aktuell. Bitte gehen Sie online.',
  'visits_list.time_critical': 'Zeitkritisch',
  'visits_list_footer.planned_hours_disclaimer':
    'Es werden nur geplante Stunden angezeigt. Nicht enthalten sind bestätigte Einsatzzeiten, abgesagte und ungeplante Einsätze sowie Klienten, auf die Sie keinen Zugriff mehr haben.',
  'visits_list_footer.total_planned_hours': 'Geplante Stunden gesamt',
  'visits_list_footer.timesheet_link': 'Bestätigte Stunden im Stundenzettel ansehen',
  'partner_app.go_back': 'Möchten Sie zu {{appName}} zurückkehren, um dort auszuchecken?',
  'partner_app.no': 'Nein, danke',
  'partner_app.open': 'Zu {{appName}}',
};

/**
 * Some limits are written into the words, where the compiler can't see them: the login code has 6
 * digits, the timesheet range ends at 8 weeks, and refused records and photos are tied to one
 * week. If such a limit changes, this text and the English one must change too. Both
 * minimum_dose_interval forms read the same here and print unit as given, whereas English appends
 * an s in the _other form. For hours 1 and minutes 30, visits.hours_and_minutes gives „1 h 30
 * min“. Keep alert_waits clear that the Pflegedienst knows nothing yet, or a carer may not call
 * when it is urgent.
 */
export default texts;
