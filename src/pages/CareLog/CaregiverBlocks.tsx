import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LogPerson } from '@/domain/careLog';
import { getFullname } from '@/domain/personNames';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { Entries } from '@/ui/lists/Entries';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

interface Props {
  caregivers: readonly LogPerson[];
  /** One carer's part of the section; nothing for a carer who has none. */
  partOf(caregiver: LogPerson): ReactNode;
  /** What nobody of them recorded. */
  rest?: ReactNode;
}

/** A section of a report, carer by carer. Their names stand above their parts when there were several. */
export const CaregiverBlocks = ({ caregivers, partOf, rest }: Props) => (
  <Entries>
    {caregivers.map((caregiver) => {
      const part = partOf(caregiver);
      if (!part || caregivers.length === 1) return part;
      return (
        <View key={caregiver.id}>
          <View style={styles.name}>
            <SvgIcon name="SingleUser" iconColour="darkGray" />
            <ThemedText fontWeight="bold" style={styles.text}>
              {getFullname(caregiver)}
            </ThemedText>
          </View>
          {part}
        </View>
      );
    })}
    {rest}
  </Entries>
);

const styles = StyleSheet.create({
  name: { flexDirection: 'row', gap: theme.space.xs, marginBottom: theme.space.xs },
  text: { flex: 1 },
});
