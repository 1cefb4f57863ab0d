const texts = {
  'camera.enable_camera_permission': 'Permita el acceso a la cámara en los ajustes del dispositivo.',
  'care_plan_limit_reached_popup.title': 'Límite de planes de cuidados alcanzado',
  'care_plan_limit_reached_popup.description':
    'Puede descargar más planes de cuidados desde la lista de usuarios para verlos sin conexión. Si descarga muchos, la aplicación puede ir más lenta.',
  'care_plan_limit_reached_popup.confirm_read': 'He leído este mensaje',
  'care_plan_limit_reached_popup.confirm': 'Confirmar',
  'care_recipient_unlinked.forbidden_access': 'No tiene acceso a este usuario. Consulte con coordinación',
  'care_recipient_unlinked.back_to_visits': 'Volver a las visitas',
  'caregiver.zero_state': 'Ahora mismo no hay nada que mostrar',
  'check_in_confirmation_page.confirm_check_in':
    '¿Seguro que quiere fichar la entrada y empezar la visita con {{careRecipientName}}?',
  'check_in_confirmation_page.confirmed_check_in': 'Sí, fichar entrada',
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
  'deep_link_saga.handle_deep_link.log_in_necessary':
    'Para hacer esto tiene que iniciar sesión. Inicie sesión e inténtelo de nuevo',
  'deep_link_saga.handle_deep_link.forbidden_access': 'Parece que no tiene acceso a este usuario',
  'event_details_care_log.concern_event.concern_type': 'Tipo de incidencia',
  'event_details_care_log.concern_event.privacy_status': 'Privacidad',
  'event_details_care_log.concern_event.carer_notes': 'Notas del auxiliar',
  'event_details_care_log.media_item.photo_added': '1 foto añadida',
  'event_details_care_log.media_item.photo_added_plural': '{{count}} fotos añadidas',
  'filter_modal.modal_button.apply_filters': 'Aplicar filtros',
  'filter_modal.header_title.filter_options': 'Opciones de filtro',
  'filter_modal.sub_header_title.filter': 'Filtro',
  'forgot_password.header': '¿Ha olvidado el PIN?',
  'forgot_password.explanation':
    'Pida a su empresa que restablezca su PIN de Orvane. Después, pulse el botón de abajo para crear uno nuevo.',
  'forgot_password.cta': 'Crear un PIN nuevo',
  'in_progress_visits_banner.x_visits_in_progress': '{{numberOfOngoingVisits}} visitas en curso',
  'in_progress_visits_banner.one_visit_in_progress': 'Visita en curso',
  'in_progress_visits_banner.client_unlinked':
    'Se le ha desvinculado de un usuario durante una visita. Toque aquí para enviar el informe.',
  'in_progress_visits_banner.submit_report': 'Enviar informe',
  'last_visit_date.no_recent_visit': 'Sin visitas recientes',
  'last_visit_date.last_visit': 'Última visita {{timeFromNow}} a las {{visitHour}}',
  'log_out.visit_in_progress':
    'Tiene una visita en curso con {{careRecipientName}}. Termínela antes de cerrar sesión.',
  'log_out.visits_in_progress':
    'Tiene visitas en curso con {{careRecipientNames}}. Termínelas antes de cerrar sesión.',
  'log_out.visit_events_in_buffer':
    'Los datos de la visita aún se están guardando. No cierre sesión ni desinstale la aplicación.',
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
  'media_sender_saga.generate_snackbar_message.error_message_with_client_name':
    'No se ha podido subir la imagen de la visita con {{firstname}} {{lastname}}. Añádala de nuevo.',
  'media_sender_saga.generate_snackbar_message.error_message':
    'No se ha podido subir la imagen. Añádala de nuevo.',
  'medication_medication_details.minimum_dose_interval_title': 'Intervalo mínimo',
  'medication_medication_details.minimum_dose_interval_content_one':
    'Al menos {{count}} {{unit}} entre dosis.',
  'medication_medication_details.minimum_dose_interval_content_other':
    'Al menos {{count}} {{unit}}s entre dosis.',
  'oauth_saga.login.error': 'No se ha podido iniciar sesión. Compruebe el código e inténtelo de nuevo.',
  'oauth_saga.switch_agency.error': 'No se ha podido cambiar de empresa. Inténtelo de nuevo.',
  'oauth_saga.switch_agency.success': 'Ahora está en {{agencyName}}.',
  'oauth_saga.logout.success': 'Se ha cerrado la sesión.',
  'oauth_saga.challenge.error': 'No se ha podido enviar el código. Inténtelo de nuevo.',
  'offline_status.do_not_logout_or_uninstall':
    'No cierre sesión ni desinstale la aplicación mientras se guardan los datos de la visita.',
  'offline_status.visit_data_will_be_saved':
    'Los datos de la visita se guardarán cuando vuelva la conexión. Hasta entonces, no cierre sesión ni desinstale la aplicación.',
  'offline_status.visit_data_will_be_posted': 'Los datos de la visita se enviarán cuando vuelva la conexión.',
  'offline_status.offline_mode': 'Modo sin conexión',
  'offline_status.saving_visit_data': 'Guardando datos de la visita',
  'phone_input.entire_mobile_number': 'Número de móvil completo',
  'phone_input.send_me_code': 'Enviar código',
  'phone_input.number_not_valid': 'El número de teléfono no es válido',
  'pull_to_refresh.refreshing': 'Actualizando',
  'pull_to_refresh.cta': 'Deslice hacia abajo para actualizar',
  'pull_to_refresh.last_updated': 'Última actualización {{timeFromNow}}.',
  'seizures.questions.when_did_seizure_take_place': '¿Cuándo ocurrió la convulsión?',
  'seizures.questions.how_long_did_seizure_last_for': '¿Cuánto duró la convulsión?',
  'seizures.questions.what_happened_before_seizure': '¿Qué pasó antes de la convulsión?',
  'seizures.questions.describe_seizure': 'Describa la convulsión.',
  'seizures.questions.what_happened_after_seizure': '¿Qué pasó después de la convulsión?',
  'seizures.questions.actions': '¿Qué medidas tomó?',
  'seizures.cancellation.title': '¿Seguro que quiere dejar de registrar esta convulsión?',
  shift: 'Turno',
  'shifts_list.no_shifts': 'No hay turnos programados para {{date, humanDate}}',
  'visit_saga.concern_raised.alert_raised': 'Se ha generado una alerta.',
  'visit_saga.visit_completed.report_submitted': 'El informe se ha enviado correctamente.',
  'visits_list.no_visits': 'No hay visitas programadas para {{date, humanDate}}',
  'visits_list.time_critical': 'Horario estricto',
} as const;

export default texts;
