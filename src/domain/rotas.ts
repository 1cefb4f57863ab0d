import type { Named } from './personNames';
import type { VisitStatus } from './visits';

/** A coming visit, as far as clients' rotas tell of it. */
export interface RotaVisit {
  id: string;
  start_at: string;
  end_at?: string;
  status: VisitStatus;
  caregivers: { user: Named }[];
  /** Only where the rota is that of several clients. */
  careRecipient?: { id: string };
}

/** For answers of the services, which tell much more of each visit: an empty list for what is no visit. */
export function readRotaVisit(answer: Partial<RotaVisit>): RotaVisit[] {
  const { id, start_at, end_at, status, caregivers, careRecipient } = answer;
  if (typeof id !== 'string' || typeof start_at !== 'string' || !status) return [];
  const carers = (Array.isArray(caregivers) ? caregivers : []).flatMap((carer) => carer?.user ?? []);
  return [
    {
      id,
      start_at,
      end_at,
      status,
      caregivers: carers.map(({ firstname, lastname }) => ({ user: { firstname, lastname } })),
      ...(careRecipient && { careRecipient: { id: careRecipient.id } }),
    },
  ];
}
