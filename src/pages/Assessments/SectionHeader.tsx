import { StyleSheet, View } from 'react-native';
import { AssessmentTypeEnum } from '@/domain/assessments';
import { IconDisc } from '@/ui/drawings/IconDisc';
import { Heading } from '@/ui/text/Heading';
import { theme } from '@/ui/theme';

const icons: Partial<Record<string, string>> = {
  [AssessmentTypeEnum.MentalCapacity]:
    'M9.5 20.5v-3H7v-3.5L5 13l2-3.5C7 6 9.5 3.5 13 3.5s6.5 2.6 6.5 6.2c0 2.5-1.3 4.2-3 5.3v5.5M10.5 9.5l2 2 3.5-4',
  [AssessmentTypeEnum.Waterlow]:
    'M12 3.5c3.6 4.2 6 7.4 6 10.5a6 6 0 0 1-12 0c0-3.1 2.4-6.3 6-10.5zM9 14.5a3 3 0 0 0 3 3',
};

interface Props {
  header: string;
  type?: string;
}

/** Only the first section may go without a heading, right below the page's title that says the same. */
export const withoutRepeatedTitle = (name: string, index: number, pageTitle: string) =>
  index === 0 && name === pageTitle ? '' : name;

/** Names a section of an assessment, and stays at the top while the section scrolls. */
export function Header({ header, type }: Props) {
  if (!header) return null;
  const icon = type && icons[type];
  return (
    <View style={styles.ground}>
      <View style={styles.header}>
        {icon ? <IconDisc path={icon} /> : null}
        <Heading style={styles.text}>{header}</Heading>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // What scrolls behind the header must not shine through.
  ground: { paddingHorizontal: theme.space.med, backgroundColor: theme.colors.lightestPurple },
  header: {
    minHeight: theme.touchTarget,
    paddingVertical: theme.space.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
  },
  text: { flex: 1 },
});
