/*
 * Lists the general notes of a visit, each with its time, text, media and, once edited, a pointer
 * to the edit history. With several carers, or none, the notes are split by caregiverId and handed
 * to CaregiverBlocks; with exactly one they form a plain list.
 */
import { useTranslation } from 'react-i18next';
import type { LogPerson } from '@/domain/careLog';
import { readTime } from '@/i18n/times/agencyTimes';
import { writeDate } from '@/i18n/times/writeDate';
import { MediaItem } from '@/modules/CareLog/MediaItem';
import type { EventViewProps } from '@/modules/ObservationRecords/eventViewProps';
import { Entries } from '@/ui/lists/Entries';
import { ThemedText } from '@/ui/text/ThemedText';
import { View } from 'react-native';
import { CaregiverBlocks } from './CaregiverBlocks';

/**
 * The history hint needs both edited_at and edited_by; a note with only one of them gets no hint.
 */
function NoteSection({ note: { timestamp, edited_at, edited_by, note, media } }: { note: EventViewProps }) {
  const { t } = useTranslation();
  // The time of the last edit takes the place of the original one. If no time can be read, the
  // line is left out.
  const time = readTime(edited_at || timestamp);
  return (
    <View>
      {time ? (
        <ThemedText fontSize="medium" color="darkGray">
          {writeDate(time, 'dateYearAndTime')}
        </ThemedText>
      ) : null}
      <ThemedText regular>{note}</ThemedText>
      <MediaItem media={media} />
      {edited_at && edited_by ? (
        <ThemedText regular fontSize="medium" color="darkGray">
          {t('report_details.notes.see_edit_history_on_halvery_info')}
        </ThemedText>
      ) : null}
    </View>
  );
}

/**
 * Gives false for no notes, so that no empty Entries is drawn.
 */
const list = (notes: readonly EventViewProps[]) =>
  notes.length > 0 && (
    <Entries>
      {notes.map((note) => (
        <NoteSection key={note.id} note={note} />
      ))}
    </Entries>
  );

interface Props {
  notes: readonly EventViewProps[];
  caregivers: readonly LogPerson[];
}

/** The general notes, carer by carer; last those that the office added. */
export function Notes({ notes, caregivers }: Props) {
  // With one carer every note is listed in its given order and without names, even those whose
  // caregiverId is someone else's.
  if (caregivers.length === 1) return list(notes);
  const isOf = (caregiver: LogPerson) => (note: EventViewProps) => note.caregiverId === caregiver.id;
  return (
    <CaregiverBlocks
      caregivers={caregivers}
      partOf={(caregiver) => list(notes.filter(isOf(caregiver)))}
      rest={list(notes.filter((note) => !caregivers.some((caregiver) => isOf(caregiver)(note))))}
    />
  );
}
