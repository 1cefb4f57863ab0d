/*
 * Supplies the German wording for the profile page: personal details, timesheet and leave access,
 * settings, permissions, help, version labels and the feedback invitation. It also covers switches
 * for offline mode, production flags and XRay, each with one text per state. Timesheets and leave
 * have their own offline messages, since neither can be viewed without a connection.
 */
import type english from './en';

/**
 * "profile_page.permissions" is a text of its own and also the start of
 * "profile_page.permissions.notifications". That works because the keys are flat; turned into
 * nested objects, "permissions" would have to be a string and an object at once. Leave has a
 * separate error text that does not mention the connection, so it should not be swapped with the
 * offline body.
 */
const texts: Record<keyof typeof english, string> = {
  'profile_page.personal_details': 'Persönliche Angaben',
  'profile_page.view_timesheet': 'Stundenzettel ansehen',
  'profile_page.view_timesheet_offline_title': 'Keine Internetverbindung',
  'profile_page.view_timesheet_offline_body':
    'Stundenzettel sind offline nicht verfügbar. Bitte gehen Sie online und versuchen Sie es erneut.',
  'profile_page.view_timesheet_offline_ok': 'OK',
  'profile_page.view_annual_leave_offline_title': 'Keine Internetverbindung',
  'profile_page.view_annual_leave_error':
    'Ihr Urlaub kann gerade nicht angezeigt werden. Bitte später erneut versuchen.',
  'profile_page.view_annual_leave_offline_body':
    'Ihr Urlaub ist offline nicht verfügbar. Bitte gehen Sie online und versuchen Sie es erneut.',
  'profile_page.view_annual_leave_offline_ok': 'OK',
  'profile_page.phone_number': 'Telefonnummer',
  'profile_page.email_address': 'E-Mail-Adresse',
  'profile_page.empty_email_address': 'Keine E-Mail-Adresse hinterlegt',
  'profile_page.settings': 'Einstellungen',
  'profile_page.language': 'Sprache',
  'profile_page.app_options': 'App-Optionen',
  'profile_page.switch_online_offline': 'Zwischen Online- und Offline-Modus wechseln',
  'profile_page.toggle_production': 'Produktionsmodus umschalten',
  'profile_page.toggle_production_explanation':
    'Damit lassen sich ältere Abläufe testen, die in der Produktion noch aktiv sind.',
  'profile_page.toggle_production_warning': 'Hinweis: Das gilt nur, bis die App beendet wird.',
  'profile_page.permissions': 'Berechtigungen',
  'profile_page.select_permissions': 'Wählen Sie, welche Berechtigungen die Orvane-App erhält.',
  'profile_page.help': 'Hilfe',
  'profile_page.inhouse_care_manager_help':
    'Unser Support-Team beantwortet Ihre Fragen und hilft Ihnen bei der Nutzung von Orvane.',
  'profile_page.versions': 'Versionen',
  'profile_page.application_number': 'Anwendung',
  'profile_page.build_number': 'Build',
  'profile_page.logout': 'Abmelden',
  'profile_page.trigger_relogin': 'Neuanmeldung auslösen',
  'profile_page.permissions.notifications': 'Push-Mitteilungen',
  'profile_page.help_buttons.live_chat': 'Live-Chat',
  'profile_page.help_buttons.privacy_notice': 'Datenschutzhinweise',
  'profile_page.offline_toggle.online': 'Online',
  'profile_page.offline_toggle.offline': 'Offline',
  'profile_page.production_ff_toggle.prod_enabled': 'Produktions-Flags aktiviert',
  'profile_page.production_ff_toggle.prod_disabled': 'Produktions-Flags deaktiviert',
  'profile_page.xray_toggle.xray_enabled': 'XRay aktiviert',
  'profile_page.xray_toggle.xray_disabled': 'XRay deaktiviert',
  'profile_page.feedback.header': 'Feedback',
  'profile_page.feedback.feedback_description':
    'Helfen Sie uns, Orvane zu verbessern: Teilen Sie Ihre Ideen und Anregungen in unserer kurzen Umfrage.',
  'profile_page.feedback.send_feedback': 'Jetzt Feedback zu Orvane geben',
  'profile_page.feedback.join_us_description':
    'Machen Sie in unserer Feedback-Community mit: Für die Teilnahme an Interviews erhalten Sie einen Gutschein über 20 £.',
  'profile_page.feedback.join_us': 'Zur Feedback-Community von Orvane',
};

/**
 * The £20 voucher amount is part of the sentence, written the German way as "20 £". If the amount
 * changes, it has to be edited in each language, as no placeholder carries it.
 */
export default texts;
