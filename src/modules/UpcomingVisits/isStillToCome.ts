import type { RotaVisit } from '@/domain/rotas';
import { instant } from '@/i18n/times/deviceDates';

/** Without a signal the rota may be hours or days old: part of it is over. */
export const isStillToCome = ({ start_at, end_at }: RotaVisit) => !(instant(end_at ?? start_at) < Date.now());
