/*
 * Supplies the Spanish texts of the profile page as a flat map from dotted keys to finished
 * strings. The set of keys is borrowed from the English table through a type-only import, which is
 * erased on compilation, so loading the Spanish table doesn't load the English one. There is no
 * logic here: the compiler checks that the keys agree, and the wording is left to whoever edits
 * it.
 */
import type english from './en';

/**
 * The Record type ties this object to the English keys: leaving one out, or adding one that
 * English lacks, fails to compile. Keys stay flat because some extend others:
 * 'profile_page.permissions' is itself a text and also the prefix of
 * 'profile_page.permissions.notifications', so splitting on dots into nested objects would make
 * the two collide. The timesheet and annual leave notices have separate keys even where the
 * wording is equal, so changing one leaves the other as it was. The 20 £ is part of the text, not
 * a parameter.
 */
const texts: Record<keyof typeof english, string> = {
  'profile_page.personal_details': 'Datos personales',
  'profile_page.view_timesheet': 'Ver hoja de horas',
  'profile_page.view_timesheet_offline_title': 'Conéctese a internet',
  'profile_page.view_timesheet_offline_body':
    'Las hojas de horas no están disponibles sin conexión. Conéctese a internet e inténtelo de nuevo.',
  'profile_page.view_timesheet_offline_ok': 'Aceptar',
  'profile_page.view_annual_leave_offline_title': 'Conéctese a internet',
  'profile_page.view_annual_leave_error': 'No se han podido mostrar sus vacaciones. Inténtelo más tarde.',
  'profile_page.view_annual_leave_offline_body':
    'Las vacaciones no se pueden consultar sin conexión. Conéctese a internet e inténtelo de nuevo.',
  'profile_page.view_annual_leave_offline_ok': 'Aceptar',
  'profile_page.phone_number': 'Teléfono',
  'profile_page.email_address': 'Correo electrónico',
  'profile_page.empty_email_address': 'Sin correo electrónico',
  'profile_page.settings': 'Ajustes',
  'profile_page.language': 'Idioma',
  'profile_page.app_options': 'Opciones',
  'profile_page.switch_online_offline': 'Cambiar entre modo con y sin conexión',
  'profile_page.toggle_production': 'Cambiar modo de producción',
  'profile_page.toggle_production_explanation':
    'Permite probar procesos antiguos que siguen activos en producción.',
  'profile_page.toggle_production_warning': 'Nota: se pierde al cerrar la aplicación.',
  'profile_page.permissions': 'Permisos',
  'profile_page.select_permissions': 'Elija qué permisos concede a la aplicación Orvane.',
  'profile_page.help': 'Ayuda',
  'profile_page.inhouse_care_manager_help':
    'Nuestro equipo de soporte responde a sus preguntas y le ayuda a usar Orvane.',
  'profile_page.versions': 'Versiones',
  'profile_page.application_number': 'Aplicación',
  'profile_page.build_number': 'Compilación',
  'profile_page.logout': 'Cerrar sesión',
  'profile_page.trigger_relogin': 'Forzar nuevo inicio de sesión',
  'profile_page.permissions.notifications': 'Notificaciones push',
  'profile_page.help_buttons.live_chat': 'Chat en directo',
  'profile_page.help_buttons.privacy_notice': 'Aviso de privacidad',
  'profile_page.offline_toggle.online': 'Con conexión',
  'profile_page.offline_toggle.offline': 'Sin conexión',
  'profile_page.production_ff_toggle.prod_enabled': 'Opciones de producción activadas',
  'profile_page.production_ff_toggle.prod_disabled': 'Opciones de producción desactivadas',
  'profile_page.xray_toggle.xray_enabled': 'XRay activado',
  'profile_page.xray_toggle.xray_disabled': 'XRay desactivado',
  'profile_page.feedback.header': 'Opinión',
  'profile_page.feedback.feedback_description':
    'Ayúdenos a mejorar Orvane: comparta sus ideas y sugerencias en una breve encuesta.',
  'profile_page.feedback.send_feedback': 'Dar mi opinión sobre Orvane',
  'profile_page.feedback.join_us_description':
    'Únase a nuestra comunidad de opinión y reciba un vale regalo de 20 £ al participar en las entrevistas.',
  'profile_page.feedback.join_us': 'Unirme a la comunidad de Orvane',
};

/**
 * Importers see the declared Record type, so a lookup by a known key gives a plain string, not the
 * exact Spanish literal.
 */
export default texts;
