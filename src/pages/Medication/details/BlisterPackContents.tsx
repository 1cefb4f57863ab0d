/*
 * Renders the card that lists a blister pack's medicines, numbered from 1 in the order received.
 * Whether a medicine already has its record decides the rest of its entry: an open one stands in
 * charcoal and ends with the time it was last given as needed, a recorded one is greyed and ends
 * with a link to record it again. That link hands a list of just the one medicine up through
 * onRecordAgain, so the parent decides where recording leads. Nothing here changes a dose.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { isRecorded } from '@/domain/decidingRecord';
import { doseWasRecorded, isAsNeeded, withoutOldNotices } from '@/domain/medication';
import type { MedicationEvent, MedicationTaskInstance } from '@/domain/taskInstances';
import { getMedicationLastAdministeredTime } from '@/i18n/texts/administrationTimes';
import { compareEventsByTimestampDesc } from '@/i18n/times/agencyTimes';
import { AdministrationStatus } from '@/modules/Medication/AdministrationStatus';
import { getMedicationLabelWithIcon } from '@/modules/Medication/outcomeLabels';
import { LinkButton } from '@/ui/buttons/LinkButton';
import { Card } from '@/ui/lists/Card';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { describeReason } from '../describeReason';
import { routeOf } from '../prescription';
import { useScheduleHistory } from './useScheduleHistory';

/**
 * Empty, null and undefined texts yield no line, so callers can pass optional fields unchecked.
 * The index can serve as key because each caller passes its texts in a fixed order.
 */
const Lines = ({ texts }: { texts: (string | null | undefined)[] }) =>
  texts.map((text, index) =>
    text ? (
      <ThemedText key={index} regular color="darkGray">
        {text}
      </ThemedText>
    ) : null,
  );

/**
 * The reason and the note appear only when doseWasRecorded accepts the event; other events show
 * just their status and time.
 */
function Outcome({ event }: { event: MedicationEvent }) {
  return (
    <View>
      <AdministrationStatus {...getMedicationLabelWithIcon(event.event_type)} recordedAt={event.timestamp} />
      {doseWasRecorded(event) ? <Lines texts={[describeReason(event), event.note]} /> : null}
    </View>
  );
}

/** An open medicine may also have been given as needed, since it was last given with the pack. */
function LastTime({ medication }: { medication: MedicationTaskInstance }) {
  // Being a component of its own lets the history hook run for open medicines only, since a hook
  // may not be called conditionally inside SingleMedicationInfo.
  const { t } = useTranslation();
  const { records } = useScheduleHistory([medication]);
  // Records from planned doses are dropped first, so that the time shown comes from as-needed
  // doses alone. Without such a time nothing is rendered.
  const at = getMedicationLastAdministeredTime(records.filter(({ prescribed }) => isAsNeeded(prescribed)));
  return at ? (
    <ThemedText>{t('medication.single_medication_info.last_administered', { at })}</ThemedText>
  ) : null;
}

interface InfoProps {
  medication: MedicationTaskInstance;
  /**
   * Takes a list although the link passes one medicine, so the same callback can record several at
   * once.
   */
  onRecordAgain(medications: readonly MedicationTaskInstance[]): void;
}

function SingleMedicationInfo({ medication, onRecordAgain }: InfoProps) {
  const { t } = useTranslation();
  const { product, dose_size, dose_range, note, events } = medication;
  const isOpen = !isRecorded(medication);
  const action = t('medication.record_again.action');
  // The spread makes a copy, because sort works in place and would otherwise reorder the list it
  // is given.
  const latestFirst = [...withoutOldNotices(events)].sort(compareEventsByTimestampDesc);
  // The link's text is the same for every recorded medicine, so its accessibility label adds the
  // product name to tell the links apart for a screen reader.
  return (
    <View style={styles.texts}>
      <ThemedText fontSize="h5" color={isOpen ? 'charcoal' : 'darkGray'}>
        {product.full_name}
      </ThemedText>
      <ThemedText fontWeight="bold" color={isOpen ? 'charcoal' : 'darkGray'}>
        {dose_size}
      </ThemedText>
      <Lines texts={[dose_range?.text, routeOf(medication), note]} />
      {latestFirst.map((event) => (
        <Outcome key={event.id} event={event} />
      ))}
      {isOpen ? (
        <LastTime medication={medication} />
      ) : (
        <LinkButton
          text={action}
          accessibilityLabel={`${action}, ${product.full_name}`}
          clickHandler={() => onRecordAgain([medication])}
          style={styles.link}
        />
      )}
    </View>
  );
}

/** The medicines of a pack, in order, each with all that was recorded about it, the latest first. */
export function BlisterPackContents({
  medications,
  onRecordAgain,
}: Omit<InfoProps, 'medication'> & { medications: readonly MedicationTaskInstance[] }) {
  const { t } = useTranslation();
  return (
    <Card head={{ text: t('medication.blister_pack_contents.contents_of_blister_pack') }}>
      <View style={styles.list}>
        {medications.map((medication, index) => (
          <View key={medication.id} style={styles.row}>
            <ThemedText fontSize="h5" fontWeight="bold" style={styles.number}>
              {`${index + 1}.`}
            </ThemedText>
            <SingleMedicationInfo medication={medication} onRecordAgain={onRecordAgain} />
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { gap: theme.space.med },
  row: { flexDirection: 'row', gap: theme.space.sm },
  number: { minWidth: 18 },
  texts: { flex: 1 },
  link: { alignSelf: 'flex-start' },
});
