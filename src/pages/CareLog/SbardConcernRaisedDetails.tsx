/*
 * Shows a raised concern as five headed texts, one below the other. A single list of part names
 * drives the fields that are read, the translated headings and the labels for screen readers.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { ReceivedFields } from '@/domain/recordedEvents';
import { Heading } from '@/ui/text/Heading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

/**
 * The order here is the order on screen. Being const, the names also form the type below and the
 * translation keys, so a new part needs a heading in the translations.
 */
const parts = ['situation', 'background', 'assessment', 'recommendation', 'decision'] as const;

/**
 * A part that is missing or empty still gets its heading, with a dash below it.
 */
export type SbardConcern = ReceivedFields<'sbard_concern_raised', (typeof parts)[number]>;

/** A concern as it was passed on, in its five parts. */
export function SbardConcernRaisedDetails({ observation }: { observation: SbardConcern }) {
  const { t } = useTranslation();
  return (
    <View style={styles.column}>
      {parts.map((part) => (
        <View key={part} role="group" aria-label={`SBARD ${part}`}>
          <Heading>{t(`report_details.sbard_concern.${part}`)}</Heading>
          <ThemedText regular>{observation[part] || '—'}</ThemedText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: theme.space.med } });
