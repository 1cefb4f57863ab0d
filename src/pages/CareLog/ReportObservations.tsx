/*
 * Lays out the observations and doses of a visit, carer by carer. The same builder, partWith, runs
 * for each carer and once more for entries that match no carer, each time with another test of
 * ownership. CaregiverBlocks receives the results and arranges them.
 */
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { CareLogItem } from '@/domain/careLog';
import { nameForSection } from '@/i18n/texts/observationTexts';
import { noGrouping, type EventViewProps } from '@/modules/ObservationRecords/eventViewProps';
import { iconSourceForSection } from '@/modules/ObservationRecords/observationSections';
import { isCareCircleMember } from '@/state/user/careCircleSelectors';
import { Entries } from '@/ui/lists/Entries';
import { CaregiverBlocks } from './CaregiverBlocks';
import { EventDetails } from './EventDetails';
import { MedicationEventDetails } from './MedicationEventDetails';
import { ReportSection } from './ReportSection';
import type { getReportSections } from './reportSections';

/**
 * The sections and doses take their types from getReportSections, so a change to its result shows
 * up here when types are checked.
 */
type Props = Pick<CareLogItem, 'care_recipient' | 'caregivers'> &
  Pick<ReturnType<typeof getReportSections>, 'sections' | 'doses'>;

/** What each carer observed and gave; last, under no name, what the office or the services added. */
export function ReportObservations({ care_recipient, caregivers, sections, doses }: Props) {
  const { t } = useTranslation();
  const isForFamily = useSelector(isCareCircleMember);
  const people = [care_recipient, ...caregivers];
  // Builds one block: first the sections, then the doses, each cut down to the entries that isOwn
  // accepts. A section with entries of two carers thus appears in both blocks, each time with only
  // that carer's entries.
  const partWith = (isOwn: (entry: EventViewProps) => boolean) => {
    const parts = [
      ...sections.flatMap(([name, entries]) => {
        // A section in which this person has nothing disappears with its title.
        const own = entries.filter(isOwn);
        if (!own.length) return [];
        // Entries without a section share the noGrouping name, which has no title or icon of its
        // own, so they come under a general title.
        const isKnown = name !== noGrouping;
        return (
          <ReportSection
            key={name}
            title={isKnown ? nameForSection(name) : t('tasks.essential.outcome.other')}
            icon={isKnown ? iconSourceForSection(name) : undefined}
          >
            {own.map((entry) => (
              <EventDetails key={entry.id} entry={entry} people={people} isForFamily={isForFamily} />
            ))}
          </ReportSection>
        );
      }),
      ...doses
        .filter(({ entry }) => isOwn(entry))
        .map((dose) => <MedicationEventDetails key={dose.entry.id} {...dose} />),
    ];
    // False, not an empty list, tells that there is nothing for this person.
    return parts.length > 0 && <Entries>{parts}</Entries>;
  };
  return (
    <CaregiverBlocks
      caregivers={caregivers}
      partOf={({ id }) => partWith(({ caregiverId }) => caregiverId === id)}
      rest={partWith(({ caregiverId }) => !caregivers.some(({ id }) => id === caregiverId))}
    />
  );
}
