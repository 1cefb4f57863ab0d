import type { CareLogItem } from '@/domain/careLog';
import { ObservationGrouping, sortObservationGroupings } from '@/domain/observationGroupings';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { instant } from '@/i18n/times/agencyTimes';
import {
  getUIForEvents,
  noGrouping,
  type EventViewProps,
  type LoggedEvent,
} from '@/modules/ObservationRecords/eventViewProps';

type Section = [name: ObservationGrouping | typeof noGrouping, entries: EventViewProps[]];

type EntriesBySection = Partial<Record<Section[0], EventViewProps[]>>;

interface Dose {
  entry: EventViewProps;
  medication: MedicationTaskInstance;
}

/** Doses whose medicine the report names, so that they can be shown with it and its instructions; and the others. */
function separateDoses(entries: readonly EventViewProps[], medications: readonly MedicationTaskInstance[]) {
  const medicationOf = ({ id, source }: EventViewProps) =>
    medications.find(({ events }) => events?.some((event) => event.id === id)) ??
    medications.find((medication) => medication.id === source.task_instance_id);
  const doses: Dose[] = [];
  const others: EventViewProps[] = [];
  for (const entry of entries) {
    const medication = medicationOf(entry);
    if (medication) doses.push({ entry, medication });
    else others.push(entry);
  }
  return { doses, others };
}

/** Below the sections that every report knows. */
const lastSections: Section[0][] = [ObservationGrouping.seizures, noGrouping];

const isReadable = ({ title, status, note, media }: EventViewProps) =>
  !!(title || status || note || media?.length);

/** As the doses are. */
const latestFirst = (entries: readonly EventViewProps[]) =>
  [...entries].sort((a, b) => instant(b.source.timestamp) - instant(a.source.timestamp));

/** The observations of a report as its page shows them. */
export function getReportSections(item: CareLogItem) {
  const {
    general = [],
    medication_taken = [],
    ...others
  } = Object.fromEntries(getUIForEvents(item.observations as unknown as LoggedEvent[])) as EntriesBySection;
  const medication = separateDoses(medication_taken, item.medication_task_instances);
  const entries: EntriesBySection = {
    ...others,
    medication_taken: medication.others,
    // Readings of an early-warning score that only the score itself puts into words.
    [noGrouping]: others[noGrouping]?.filter(isReadable),
  };
  const names = sortObservationGroupings(Object.keys(entries) as Section[0][]);
  const inOrder = [...names.filter((name) => !lastSections.includes(name)), ...lastSections];
  return {
    notes: general,
    sections: inOrder
      .map((name): Section => [name, latestFirst(entries[name] ?? [])])
      .filter(([, ofSection]) => ofSection.length > 0),
    /** The latest first. */
    doses: medication.doses.sort((a, b) => instant(b.entry.timestamp) - instant(a.entry.timestamp)),
  };
}
