import { StyleSheet, View } from 'react-native';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme, type Colour } from '@/ui/theme';

interface BadgeProps {
  text: string;
  colour: Colour;
  label: string;
  large?: boolean;
}

/** The label names the badge, the text is its value: a screen reader says both. */
const Badge = ({ text, colour, label, large = false }: BadgeProps) => (
  <View
    accessible
    role="group"
    aria-label={label}
    accessibilityValue={{ text }}
    style={[styles.badge, large && styles.large, { backgroundColor: colour }]}
  >
    <ThemedText fontSize={large ? 'h3' : 'p'} fontWeight="bold" maxFontSizeMultiplier={theme.maxFontScale}>
      {text}
    </ThemedText>
  </View>
);

export const partialScoreColours: Readonly<Partial<Record<number, string>>> = {
  3: 'rgb(245, 149, 127)',
  2: 'rgb(253, 199, 137)',
  1: 'rgb(254, 240, 170)',
  0: theme.colors.gray,
};

interface SectionScoreProps {
  /** What was scored. */
  label: string;
  score: number;
}

/** What one reading adds to an early-warning score. */
export const SectionScore = ({ label, score }: SectionScoreProps) => (
  <Badge
    text={String(score)}
    colour={partialScoreColours[score] ?? theme.colors.white}
    label={`Partial score for ${label}`}
  />
);

interface TotalScoreProps {
  score?: number | null;
  backgroundColor: Colour;
}

/** An early-warning score; there is none without a reading. */
export const TotalScore = ({ score, backgroundColor }: TotalScoreProps) => (
  <Badge
    large
    text={Number.isInteger(score) ? String(score) : 'n/a'}
    colour={backgroundColor}
    label="Current NEWS2 score"
  />
);

const styles = StyleSheet.create({
  badge: {
    minWidth: 40,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    padding: theme.space.xxs,
    borderRadius: 12,
  },
  large: { minWidth: 64, minHeight: 64, borderRadius: 16 },
});
