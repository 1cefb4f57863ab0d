import type { CareLogItem } from '@/domain/careLog';
import {
  eventTypeToObservationGrouping,
  ObservationGrouping,
  sortObservationGroupings,
} from '@/domain/observationGroupings';
import { instant } from '@/i18n/deviceDates';
import {
  getUIForEvents,
  noGrouping,
  type EventViewProps,
  type LoggedEvent,
} from '@/modules/ObservationRecords/eventViewProps';

type Section = [name: ObservationGrouping | typeof noGrouping, entries: EventViewProps[]];

type EntriesBySection = Partial<Record<Section[0], EventViewProps[]>>;

/** Whether the report knows the medicine of every dose, so that they can be shown with their instructions. */
export function hasEnhancedMedicationObservations({
  observations,
  medication_task_instances: medications,
}: Pick<CareLogItem, 'observations' | 'medication_task_instances'>): boolean {
  const doses = observations.filter(
    ({ event_type }) => eventTypeToObservationGrouping(event_type) === ObservationGrouping.medication_taken,
  );
  return (
    doses.length > 0 && doses.every((dose) => medications.some(({ id }) => id === dose.task_instance_id))
  );
}

/** Below the sections that every report knows. */
const lastSections: Section[0][] = [ObservationGrouping.seizures, noGrouping];

const isReadable = ({ title, status, note, media }: EventViewProps) =>
  !!(title || status || note || media?.length);

/** The observations of a report as its page shows them. */
export function getReportSections(item: CareLogItem) {
  const {
    general = [],
    medication_taken = [],
    ...others
  } = Object.fromEntries(getUIForEvents(item.observations as unknown as LoggedEvent[])) as EntriesBySection;
  const isOfCarer = ({ caregiverId }: EventViewProps) => item.caregivers.some(({ id }) => id === caregiverId);
  const isEnhanced = hasEnhancedMedicationObservations(item);
  const entries: EntriesBySection = {
    ...others,
    ...(!isEnhanced && { medication_taken }),
    // Readings of an early-warning score that only the score itself puts into words.
    [noGrouping]: others[noGrouping]?.filter(isReadable),
  };
  const names = sortObservationGroupings(Object.keys(entries) as Section[0][]);
  const inOrder = [...names.filter((name) => !lastSections.includes(name)), ...lastSections];
  return {
    notes: general,
    sections: inOrder
      .map((name): Section => [name, entries[name]?.filter(isOfCarer) ?? []])
      .filter(([, ofSection]) => ofSection.length > 0),
    /** The latest first. */
    doses: isEnhanced
      ? medication_taken.filter(isOfCarer).sort((a, b) => instant(b.timestamp) - instant(a.timestamp))
      : [],
  };
}
