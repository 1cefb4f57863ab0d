/*
 * Wraps a page so that it receives doses instead of ids. The outer component reads the ids from
 * the route, the inner one looks the doses up and draws the page, or nothing if none is found.
 */
import { useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import type { NamedDoses, PageRoute } from '@/navigation/routeParams';
import { useNewestDoses } from './useNewestDoses';

/**
 * At least one dose, so a page can use the first without checking.
 */
type SomeDoses = readonly [MedicationTaskInstance, ...MedicationTaskInstance[]];

export interface DosePageProps {
  medications: SomeDoses;
  areStopped: boolean;
}

const areSome = (doses: readonly MedicationTaskInstance[]): doses is SomeDoses => doses.length > 0;

/** For every page about doses: its route names them, and it is given what the phone knows of them by now. */
export const withNewestDoses = (Page: ComponentType<DosePageProps>) => {
  function Doses(named: NamedDoses) {
    const { medications, areStopped } = useNewestDoses(named);
    return areSome(medications) ? <Page medications={medications} areStopped={areStopped} /> : null;
  }
  return function DosePage() {
    const { careRecipientId, doseIds } = useRoute<PageRoute<'MedicationDetails'>>().params;
    // The lookup keeps in state which doses it was opened for. Another set of ids changes the key,
    // which mounts it anew instead of leaving it with the old doses.
    return <Doses key={doseIds.join()} careRecipientId={careRecipientId} doseIds={doseIds} />;
  };
};
