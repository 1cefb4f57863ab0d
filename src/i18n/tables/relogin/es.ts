const texts = {
  'relogin.logout_popup.title': '¿Cerrar sesión en Orvane?',
  'relogin.logout_popup.logout': 'Cerrar sesión',
  'relogin.logout_popup.cancel': 'Cancelar',
} as const;

export default texts;
