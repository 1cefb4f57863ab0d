/*
 * Gives the Spanish texts for saving, weak signal, offline mode and full storage, matching the
 * English table key by key.
 */
import type english from './en';

/**
 * The offline text makes two statements that a rewording must keep apart: updates can be neither
 * sent nor received, but the visit can go on. The storage text likewise asks for two things,
 * freeing space and keeping the app open.
 */
const texts: Record<keyof typeof english, string> = {
  'network_status.syncing': 'Guardando los datos de la visita…',
  'network_status.low_connectivity': 'Intentando conectar…',
  'network_status.offline': 'Sin conexión',
  'network_status.syncing_popup.title': 'Guardando los datos de la visita',
  'network_status.syncing_popup.content':
    'Los datos de la visita se están guardando. Hasta que termine, no cierre sesión ni desinstale la aplicación.',
  'network_status.syncing_popup.confirm_button': 'Entendido',
  'network_status.low_connectivity_popup.title': 'Modo sin conexión',
  'network_status.low_connectivity_popup.content':
    'Cuando la señal es débil, Orvane pasa al modo sin conexión. En ese modo no puede enviar ni recibir novedades, pero sí continuar la visita. Orvane se volverá a conectar cuando la señal sea buena.',
  'network_status.low_connectivity_popup.confirm_button': 'Entendido',
  'network_status.storage_full.title': 'Sus registros no están seguros en este teléfono',
  'network_status.storage_full.content':
    'El almacenamiento está lleno. Borre fotos o aplicaciones para liberar espacio y mantenga Orvane abierto hasta que desaparezca este aviso.',
};

export default texts;
