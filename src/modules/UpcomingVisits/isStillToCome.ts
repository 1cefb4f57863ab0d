import type { RotaVisit } from '@/domain/rotas';
import { VisitStatus } from '@/domain/visits';
import { instant } from '@/i18n/times/agencyTimes';

/** Without a signal the rota may be hours or days old: part of it is over. */
export const isStillToCome = ({ start_at, end_at, status }: RotaVisit) =>
  status !== VisitStatus.COMPLETED && !(instant(end_at ?? start_at) < Date.now());
