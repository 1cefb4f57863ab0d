/**
 * Holds the short Spanish words shared across the app; '{{n}} días' takes its number at the
 * placeholder, so 3 gives '3 días', whereas 'día' stands without a number.
 */
const texts = {
  'global.and': 'y',
  'global.back': 'Atrás',
  'global.cancel': 'Cancelar',
  'global.continue': 'Continuar',
  'global.day': 'día',
  'global.days': '{{n}} días',
  'global.delete': 'Eliminar',
  'global.dont_know': 'No lo sé',
  'global.edit': 'Editar',
  'global.submit': 'Enviar',
  'global.hour': 'hora',
  'global.hours': '{{n}} horas',
  'global.loading': 'Cargando…',
  'global.minute': 'minuto',
  'global.no': 'No',
  'global.ok': 'Aceptar',
  'global.retry': 'Reintentar',
  'global.someone_else': 'otra persona',
  'global.today': 'Hoy',
  'global.yes': 'Sí',
} as const;

export default texts;
