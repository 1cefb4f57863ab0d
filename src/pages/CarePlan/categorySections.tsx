/*
 * Draws the cards of a category page: summary, tasks and risks. Each card keeps its heading when
 * it is empty and says so through Silence, so that a gap in the plan can be told from a card that
 * failed to show. The cards hold no state and read no store; the page passes in what they show.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import {
  RiskLevel,
  type CareCategorySummary,
  type RiskAssessment,
  type TaskSchedule,
} from '@/domain/carePlan';
import { codeableConceptToString } from '@/domain/codeableConcepts';
import { textOrElse } from '@/i18n/texts/textOrElse';
import { Card } from '@/ui/lists/Card';
import { Entries } from '@/ui/lists/Entries';
import { Pill } from '@/ui/lists/Pill';
import { ReadingText } from '@/ui/text/ReadingText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { capitalise } from '@/utils/capitalise';

/**
 * Grey and regular, so that a word about absence doesn't read like something written in the plan.
 */
const Silence = ({ text }: { text: string }) => (
  <ThemedText regular color="darkGray">
    {text}
  </ThemedText>
);

/**
 * A summary record with an empty text counts as no content, just as a missing record does.
 */
export function Summary({ summary }: { summary?: CareCategorySummary }) {
  const { t } = useTranslation();
  return (
    <Card head={{ text: t('care_plan.beta_care_plan.summary_and_outcomes') }}>
      {summary?.summary ? (
        <ReadingText>{summary.summary}</ReadingText>
      ) : (
        <Silence text={t('care_plan.beta_care_plan_section.no_content_available')} />
      )}
    </Card>
  );
}

/**
 * The connection matters only for an empty list. Tasks that are at hand show offline as well.
 */
export function Tasks({ schedules, isOnline }: { schedules: readonly TaskSchedule[]; isOnline: boolean }) {
  const { t } = useTranslation();
  // Offline, an empty list doesn't prove that there are no tasks, so the card says that they can't
  // be viewed instead of claiming that there are none.
  const nothing = isOnline
    ? t('care_plan.beta_care_plan_section.no_content_available')
    : t('care_plan.beta_care_plan.cannot_view_tasks_offline');
  return (
    <Card head={{ text: t('care_plan.beta_care_plan.tasks') }}>
      {schedules.length ? (
        <Entries>
          {schedules.map(({ id, task_description, note }) => (
            <View key={id} style={styles.entry}>
              <ThemedText fontSize="h5">{task_description}</ThemedText>
              {note ? <ReadingText>{note}</ReadingText> : null}
            </View>
          ))}
        </Entries>
      ) : (
        <Silence text={nothing} />
      )}
    </Card>
  );
}

/**
 * Partial and keyed by string, so that looking up a level which is not listed gives undefined to
 * the type checker too, and the fallback below can't be forgotten.
 */
const levelColours: Partial<Record<string, string>> = {
  [RiskLevel.low]: theme.colors.lightGreen,
  [RiskLevel.medium]: theme.warning[1],
  [RiskLevel.high]: theme.colors.lightRed,
};

/**
 * A level outside the three gets light grey, which sets it apart from low, medium and high instead
 * of passing it off as one of them.
 */
export const getPillColourForRiskLevel = (level: string): string =>
  levelColours[level] ?? theme.colors.lightGray;

/**
 * A label with its pills beside it. Both the row and the pills wrap, so long names and large text
 * move to a further line.
 */
const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <ThemedText regular color="darkGray">
      {label}
    </ThemedText>
    <View style={styles.pills}>{children}</View>
  </View>
);

/**
 * Mitigation, level and assessments are each left out with their label when the risk doesn't have
 * them. For the level, the lower-case form picks the translation and the capitalised original is
 * the alternative: a level 'SEVERE' asks for care_plan.risk_level.severe. The pills of a category
 * are keyed by their position, which is enough as they keep no state.
 */
function Risk({ risk: { risk, mitigation, risk_level, category } }: { risk: RiskAssessment }) {
  const { t } = useTranslation();
  return (
    <View style={styles.entry}>
      <ThemedText fontSize="h5" fontWeight="bold">
        {risk}
      </ThemedText>
      {mitigation ? <ReadingText>{mitigation}</ReadingText> : null}
      {risk_level ? (
        <Fact label={t('care_plan.beta_care_plan.risk_level')}>
          <Pill
            text={textOrElse(`care_plan.risk_level.${risk_level.toLowerCase()}`, capitalise(risk_level))}
            color={getPillColourForRiskLevel(risk_level)}
            textColor="charcoal"
          />
        </Fact>
      ) : null}
      {category ? (
        <Fact label={t('care_plan.beta_care_plan.assessments')}>
          {category.map((concept, index) => (
            <Pill
              key={index}
              text={codeableConceptToString(concept)}
              color="lightGray"
              textColor="charcoal"
              fontWeight="medium"
            />
          ))}
        </Fact>
      ) : null}
    </View>
  );
}

/**
 * The risks appear in the order of the list passed in; the card sorts nothing by level.
 */
export function Risks({ risks }: { risks: readonly RiskAssessment[] }) {
  const { t } = useTranslation();
  return (
    <Card head={{ text: t('care_plan.beta_care_plan.risks_and_mitigations') }}>
      {risks.length ? (
        <Entries>
          {risks.map((risk) => (
            <Risk key={risk.id} risk={risk} />
          ))}
        </Entries>
      ) : (
        <Silence text={t('care_plan.beta_care_plan_section.no_content_available')} />
      )}
    </Card>
  );
}

/**
 * Entries and facts space their children with gap, so a part that is left out leaves no empty
 * space behind.
 */
const styles = StyleSheet.create({
  entry: { gap: theme.space.xs },
  fact: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: theme.space.sm },
  // Below the label where a large text leaves too little room beside it.
  pills: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 200,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: theme.space.xxs,
  },
});
