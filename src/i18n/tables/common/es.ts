/*
 * Holds the Spanish wording for messages used in many parts of the app, from sign-in to visits,
 * photos and timesheets, as one flat object from message key to display string. The English table
 * is imported for its type alone: its keys decide which entries must exist here, its values play
 * no part, and the import is gone at run time. No logic runs here. Callers look up a key, and the
 * translation layer then fills the {{...}} placeholders and follows the $t(...) references, both
 * written in i18next syntax. Several messages come in variants, so the key a caller picks decides
 * the grammar or the advice shown.
 */
import type english from './en';

/**
 * Record over the English keys turns a forgotten or unknown key into a compile error, so a new
 * message needs its English entry first. Only keys are compared: a misspelt placeholder still
 * compiles, and names such as careRecipientName must stay untranslated. Dots belong to the key
 * itself, as each value has to be a string and not a nested object. photo_added has a fixed 1 in
 * its text and fits that count alone; 3 needs photo_added_plural, giving "3 fotos añadidas". The
 * _other dose text adds its own s, so unit must arrive in the singular: 6 and "hora" give "Al
 * menos 6 horas entre dosis."
 */
const texts: Record<keyof typeof english, string> = {
  'annual_leave.loading': 'Cargando sus vacaciones…',
  'annual_leave.link_text': 'Ver mis vacaciones',
  'annual_leave.page_title': 'Vacaciones',
  'app_start.loading_text.logging_in': 'Iniciando sesión…',
  'app_start.loading_text.loading_app_settings': 'Cargando los ajustes…',
  'app_start.loading_text.loading_agency_data': 'Cargando los datos de la empresa…',
  'app_start.loading_text.loading_clients': 'Cargando los usuarios…',
  'app_start.loading_text.downloading_visits': 'Descargando las visitas…',
  'app_start.loading_text.loading_visit_activities': 'Cargando las tareas de la visita…',
  'callout.dismiss': 'Cerrar',
  'camera.enable_camera_permission': 'Permita el acceso a la cámara en los ajustes del dispositivo.',
  'camera.grant_access': 'Permitir acceso',
  'camera.failed':
    'No se ha hecho la foto. Compruebe que queda espacio en este teléfono e inténtelo de nuevo.',
  'care_plan_limit_reached_popup.title': 'Límite de planes de cuidados alcanzado',
  'care_plan_limit_reached_popup.description':
    'Puede descargar más planes de cuidados desde la lista de usuarios para verlos sin conexión. Si descarga muchos, la aplicación puede ir más lenta.',
  'care_plan_limit_reached_popup.confirm_read': 'He leído este mensaje',
  'care_plan_limit_reached_popup.confirm': 'Confirmar',
  'care_recipient_unlinked.forbidden_access': 'No tiene acceso a este usuario. Consulte con coordinación',
  'care_recipient_unlinked.back_to_visits': 'Volver a las visitas',
  'care_recipient_unlinked.family':
    'Ya no puede seguir aquí la atención de esta persona. Si tiene alguna pregunta, póngase en contacto con la empresa.',
  'caregiver.zero_state': 'Ahora mismo no hay nada que mostrar',
  'check_in_confirmation_page.confirm_check_in':
    '¿Seguro que quiere fichar la entrada y empezar la visita con {{careRecipientName}}?',
  'check_in_confirmation_page.confirmed_check_in': 'Sí, fichar entrada',
  'code_push_update.title': 'Actualización disponible.',
  'code_push_update.tap_install': 'Toque para instalar',
  'code_push_update.message':
    'Hay una nueva versión de Orvane. Reinicie la aplicación para disponer de las novedades y mejoras.',
  'code_push_update.update_later': 'Ahora no',
  'concerns.concern_type_description.describe_your_concern': 'Describa la incidencia',
  'concerns.concern_type_description.concern_type': '¿Qué incidencia quiere notificar?',
  'concerns.concern_type_description.describe_concern_type':
    'Describa el tipo de incidencia en una o dos palabras. Por ejemplo, conducta o equipo averiado',
  'concerns.cancel_button_with_popup.confirm_delete_concern': '¿Seguro que quiere eliminar esta incidencia?',
  'concerns.cancel_button_with_popup.delete_concern': 'Eliminar incidencia',
  'concerns.cancel_button_with_popup.cancel': 'Cancelar',
  'concerns.cancel_button_with_popup.cancel_concern_report': 'Descartar incidencia',
  'date_picker_filter.select_date': 'Seleccione una fecha',
  'date_picker_filter.select_dates': 'Seleccione las fechas',
  'date_picker_filter.no_date_selected': 'Ninguna fecha seleccionada',
  'date_picker_filter.clear': 'Borrar',
  'date_picker_filter.clear_selection': 'Borrar selección',
  'deep_link_saga.handle_deep_link.log_in_necessary':
    'Para hacer esto tiene que iniciar sesión. Inicie sesión e inténtelo de nuevo',
  'deep_link_saga.handle_deep_link.forbidden_access': 'Parece que no tiene acceso a este usuario',
  'deep_link_saga.other_agency.title': 'Este usuario no es de {{agencyName}}',
  'deep_link_saga.other_agency.subtitle': 'Cambie de empresa para abrir el enlace.',
  'error_boundary.title': 'Algo ha fallado',
  'error_boundary.subtitle': 'Ya nos estamos ocupando.',
  'error_boundary.button': 'Reiniciar la aplicación',
  'event_details_care_log.concern_event.concern_type': 'Tipo de incidencia',
  'event_details_care_log.concern_event.body_sites': 'Zonas del cuerpo',
  'event_details_care_log.concern_event.privacy_status': 'Privacidad',
  'event_details_care_log.concern_event.carer_notes': 'Notas del auxiliar',
  'event_details_care_log.media_item.photo_added': '1 foto añadida',
  'event_details_care_log.media_item.photo_added_plural': '{{count}} fotos añadidas',
  'filter_modal.modal_button.apply_filters': 'Aplicar filtros',
  'filter_modal.header_title.filter_options': 'Opciones de filtro',
  'filter_modal.sub_header_title.filter': 'Filtro',
  'forgot_password.header': '¿Ha olvidado el PIN?',
  'forgot_password.explanation':
    'Pida a su empresa que restablezca su PIN de Orvane. Después, toque el botón de abajo para crear uno nuevo.',
  'forgot_password.cta': 'Crear un PIN nuevo',
  'in_progress_visits_banner.x_visits_in_progress': '{{numberOfOngoingVisits}} visitas en curso',
  'in_progress_visits_banner.one_visit_in_progress': 'Visita en curso',
  'in_progress_visits_banner.one_shift_in_progress': 'Turno en curso',
  'in_progress_visits_banner.one_shift_and_one_visit_in_progress': '1 turno y 1 visita en curso',
  'in_progress_visits_banner.one_shift_and_x_visits_in_progress':
    '1 turno y {{numberOfOngoingVisits}} visitas en curso',
  'in_progress_visits_banner.client_unlinked':
    'Se le ha desvinculado de un usuario durante una visita. Toque aquí para enviar el informe.',
  'in_progress_visits_banner.visit_end': 'Fin de la visita: {{time}}',
  'in_progress_visits_banner.submit_report': 'Enviar informe',
  'last_visit_date.no_recent_visit': 'Sin visitas recientes',
  'last_visit_date.last_visit': 'Última visita {{timeFromNow}} a las {{visitHour}}',
  'log_out.visit_in_progress':
    'Tiene una visita en curso con {{careRecipientName}}. Termínela antes de cerrar sesión.',
  'log_out.visits_in_progress':
    'Tiene visitas en curso con {{careRecipientNames}}. Termínelas antes de cerrar sesión.',
  'log_out.visit_events_in_buffer':
    'Los datos de la visita aún se están guardando. No cierre sesión ni desinstale la aplicación.',
  'log_out.shift_times_in_buffer':
    'Las horas de su turno aún se están guardando. No cierre sesión ni desinstale la aplicación.',
  'log_out.photo_stays':
    'Una foto aún no se ha enviado. Se queda en este teléfono y solo se enviará cuando vuelva a iniciar sesión aquí.',
  'log_out.cancel': '$t(switch_agency.cancel)',
  'log_out.ok': '$t(switch_agency.ok)',
  'log_out.go_to_visit': '$t(switch_agency.go_to_visit)',
  'log_out.go_to_visits': '$t(switch_agency.go_to_visits)',
  'login_code_input_page.enter_login_code': 'Introduzca el código',
  'login_code_input_page.login_code_sent':
    'Introduzca el código de 6 cifras que hemos enviado por SMS al {{phoneNumber}}',
  'login_code_input_page.code_not_received': '¿No ha recibido el código? Enviar otro',
  'login_code_input_page.please_wait_for_a_few_minutes':
    'El código puede tardar unos minutos en llegar. Espere antes de pedir otro.',
  'login_page.offline_title': 'Sin conexión',
  'login_page.offline_warning_text': 'Conéctese a internet para iniciar sesión en Orvane.',
  'event_sender.outcome_refused': 'La oficina no ha recibido este registro',
  'event_sender.outcome_refused_help':
    'Se ha rechazado: puede que ya no esté en el plan. Avise a la oficina. La aplicación guarda el registro y lo vuelve a enviar durante una semana.',
  'media_sender_saga.generate_snackbar_message.error_message_with_client_name':
    'No se ha podido subir la imagen de la visita con {{firstname}} {{lastname}}. Añádala de nuevo.',
  'media_sender_saga.generate_snackbar_message.error_message':
    'No se ha podido subir la imagen. Añádala de nuevo.',
  'media_sender_saga.photo_refused_with_client_name':
    'La oficina no ha recibido una foto de su visita a {{firstname}} {{lastname}}: se ha rechazado durante una semana. Dígales qué mostraba.',
  'media_sender_saga.photo_refused':
    'La oficina no ha recibido una de sus fotos: se ha rechazado durante una semana. Dígales qué mostraba.',
  'medication_medication_details.minimum_dose_interval_title': 'Intervalo mínimo',
  'medication_medication_details.minimum_dose_interval_content_one':
    'Al menos {{count}} {{unit}} entre dosis.',
  'medication_medication_details.minimum_dose_interval_content_other':
    'Al menos {{count}} {{unit}}s entre dosis.',
  'native_update.title': 'Actualización disponible.',
  'native_update.required_title': 'Actualización necesaria.',
  'native_update.required_message':
    'Esta versión de la aplicación ya no es compatible. Actualícela para seguir usando Orvane.',
  'native_update.message':
    'Hay una nueva versión de Orvane en la tienda de aplicaciones. Actualice para disponer de las novedades y mejoras.',
  'native_update.confirm_text': 'Actualizar',
  'native_update.dismiss_text': 'No, gracias',
  'oauth_saga.login.error': 'No se ha podido iniciar sesión. Compruebe el código e inténtelo de nuevo.',
  'oauth_saga.login.failed': 'No se ha podido iniciar sesión. Inténtelo de nuevo.',
  'oauth_saga.login.number_missing':
    'Este enlace no basta para iniciar sesión. Introduzca aquí su número de móvil y le enviaremos un código nuevo.',
  'oauth_saga.login.link_expired': 'Este enlace ya no es válido.',
  'oauth_saga.login.signed_in': 'Has iniciado sesión como {{name}}.',
  'oauth_saga.switch_agency.error': 'No se ha podido cambiar de empresa. Inténtelo de nuevo.',
  'oauth_saga.switch_agency.success': 'Ahora está en {{agencyName}}.',
  'oauth_saga.logout.success': 'Se ha cerrado la sesión.',
  'oauth_saga.challenge.error': 'No se ha podido enviar el código. Inténtelo de nuevo.',
  'oauth_saga.challenge.relogin_error':
    'No hemos podido enviarle un código. Si su número ha cambiado, avise a su empresa.',
  'offline_status.do_not_logout_or_uninstall':
    'No cierre sesión ni desinstale la aplicación mientras se guardan los datos de la visita.',
  'offline_status.visit_data_will_be_saved':
    'Los datos de la visita se guardarán cuando vuelva la conexión. Hasta entonces, no cierre sesión ni desinstale la aplicación.',
  'offline_status.visit_data_will_be_posted': 'Los datos de la visita se enviarán cuando vuelva la conexión.',
  'offline_status.offline_mode': 'Modo sin conexión',
  'offline_status.saving_visit_data': 'Guardando datos de la visita',
  'offline_status.saving_shift_times': 'Guardando las horas del turno',
  'phone_input.login_with_azure': 'Iniciar sesión con Azure',
  'phone_input.entire_mobile_number': 'Número de móvil completo',
  'phone_input.send_me_code': 'Enviar código',
  'phone_input.number_not_valid': 'El número de teléfono no es válido',
  'pull_to_refresh.refreshing': 'Actualizando',
  'pull_to_refresh.cta': 'Deslice hacia abajo para actualizar',
  'pull_to_refresh.last_updated': 'Última actualización {{timeFromNow}}.',
  'region_selector.label': 'Región',
  'region_selector.region.united_kingdom': '🇬🇧 Reino Unido',
  'region_selector.region.germany': '🇩🇪 Alemania',
  'seizures.questions.when_did_seizure_take_place': '¿Cuándo ocurrió la convulsión?',
  'seizures.questions.how_long_did_seizure_last_for': '¿Cuánto duró la convulsión?',
  'seizures.questions.what_happened_before_seizure': '¿Qué pasó antes de la convulsión?',
  'seizures.questions.describe_seizure': 'Describa la convulsión.',
  'seizures.questions.what_happened_after_seizure': '¿Qué pasó después de la convulsión?',
  'seizures.questions.actions': '¿Qué medidas tomó?',
  'seizures.cancellation.title': '¿Seguro que quiere dejar de registrar esta convulsión?',
  shift: 'Turno',
  'shifts_list.error': 'No hemos podido cargar sus turnos',
  'shifts_list.no_shifts': 'Sin turnos programados ({{date, humanDate}})',
  'spinner.syncing': 'Guardando…',
  'spinner.synced': 'Guardado',
  'timesheets.loading': 'Cargando sus horas…',
  'timesheets.max_date_range': '*Se pueden seleccionar 8 semanas como máximo',
  visit: 'Visita',
  'visit_list_item.paired_visit_popup.make_sure_you_attend': 'Haga esta visita con:',
  'visit_saga.concern_raised.alert_raised': 'Se ha enviado una alerta a su empresa.',
  'visit_saga.concern_raised.alert_waits':
    'Aún no se ha enviado: su empresa no lo sabe. Si es urgente, llame a su empresa.',
  'visit_saga.visit_completed.report_submitted': 'El informe se ha enviado correctamente.',
  'visit_saga.not_recorded': 'No se ha registrado: su visita ya no está abierta.',
  'visit_saga.not_recorded_after_switch': 'No se ha registrado: ahora está abierta otra visita.',
  'visits.hours': '{{hours}}h',
  'visits.hours_and_minutes': '{{hours}}h {{minutes}}min',
  'visits.minutes': '{{minutes}}min',
  'visits.rota_navigation.planned_visits.error':
    'No se han podido cargar sus visitas programadas. Inténtelo de nuevo.',
  'visits_list.no_visits': 'Sin visitas programadas ({{date, humanDate}})',
  'visits_list.offline_alert': 'Puede que sus visitas no estén al día. Vuelva a conectarse a internet.',
  'visits_list.time_critical': 'Horario estricto',
  'visits_list_footer.planned_hours_disclaimer':
    'Solo se muestran las horas programadas, sin las horas confirmadas, las visitas canceladas o no programadas ni los usuarios a los que ya no tiene acceso.',
  'visits_list_footer.total_planned_hours': 'Total de horas programadas',
  'visits_list_footer.timesheet_link': 'Ver las horas confirmadas',
  'partner_app.go_back': '¿Quiere volver a {{appName}} para fichar la salida de la visita?',
  'partner_app.no': 'No, gracias',
  'partner_app.open': 'Ir a {{appName}}',
};

/**
 * In these texts "usuario" is the person receiving care, not whoever holds the phone, so don't use
 * it for the reader. The in_progress_visits_banner texts take numberOfOngoingVisits instead of
 * count, which leaves the choice of key to the caller: a shift plus 3 visits gives "1 turno y 3
 * visitas en curso", but x_visits_in_progress with 1 would read "1 visitas en curso". Brackets
 * around {{date, humanDate}} let the formatted date stand without a preposition. The log_out
 * buttons point to switch_agency keys that this object doesn't define, so they resolve only when
 * those keys are loaded alongside it.
 */
export default texts;
