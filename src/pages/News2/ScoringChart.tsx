/*
 * Draws a card for each reading with its ranges and the points they score. The ranges come from
 * the band tables attached to the domain's scoring functions, and the points for air, oxygen and
 * consciousness from calling those functions, so the chart follows a change in the scoring.
 * getRows gathers the cells and Band draws each of them.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import * as news2 from '@/domain/news2';
import { writeNumber } from '@/i18n/language/writeNumber';
import { Card } from '@/ui/lists/Card';
import { partialScoreColours } from '@/ui/lists/ScoreBadge';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

/**
 * A score may be undefined here; Band then draws it as 0.
 */
type Cell = [range: string, score: number | undefined];

/** From the lowest band up: "8 or less", "9–11", "25 or more". The bands meet at steps of one, or of a tenth. */
export function describeBands({ bands }: { bands: readonly news2.ScoreBand[] }, decimals = 0): Cell[] {
  // toFixed keeps the decimal of a whole number, 35 as 35.0, and hides the rounding error of
  // subtracting a tenth.
  const print = (reading: number) => writeNumber(reading.toFixed(decimals));
  // Each band holds only its lowest reading and its score, and they must be sorted from the
  // highest down. The end of a band is worked out from its neighbour, and the reversal comes last
  // so that index - 1 is still the band above.
  return bands
    .map(([lowest, score], index): Cell => {
      const above = bands[index - 1];
      // The first band has nothing above it and stays open: 25 gives "≥ 25".
      if (!above) return [`≥ ${print(lowest)}`, score];
      // One step below the next band. With no decimals the step is 1, so 21 under 25 becomes
      // "21–24"; with one decimal it is 0.1, so 38.1 under 39.1 becomes "38.1–39.0".
      const highest = print(above[0] - 10 ** -decimals);
      // The lowest band starts at -Infinity, which can't be printed, so only its end is given:
      // under 9 it reads "≤ 8".
      return [lowest === -Infinity ? `≤ ${highest}` : `${print(lowest)}–${highest}`, score];
    })
    .reverse();
}

/**
 * Scale 2 has two rows because its bands differ on air and on oxygen. The last four levels of
 * consciousness share a cell scored by confusion alone, which holds only while they all score the
 * same.
 */
const getRows = (): [name: string, unit: string, cells: Cell[]][] => [
  ['Respiration rate', 'breaths per minute', describeBands(news2.calcRespirationRateScore)],
  ['Oxygen saturation, scale 1', '%', describeBands(news2.calcO2SaturationScoreScale1)],
  ['Oxygen saturation, scale 2, on air', '%', describeBands(news2.scale2OnAir)],
  ['Oxygen saturation, scale 2, on oxygen', '%', describeBands(news2.scale2OnOxygen)],
  [
    'Air or oxygen',
    '',
    [
      ['Air', news2.calcInpiredOxygenScore('breathing_room_air')],
      ['Oxygen', news2.calcInpiredOxygenScore('patient_on_oxygen')],
    ],
  ],
  ['Pulse rate', 'beats per minute', describeBands(news2.calcPulseScore)],
  ['Blood pressure', 'mmHg systolic', describeBands(news2.calcBloodPressureScore)],
  [
    'Level of consciousness',
    '',
    [
      ['Alert', news2.calcConsciousnessScore('alert')],
      ['Confusion, verbal, pain, unresponsive', news2.calcConsciousnessScore('confusion')],
    ],
  ],
  ['Temperature', '°C', describeBands(news2.calcTemperatureScore, news2.VALUE_PRECISION)],
];

/**
 * One accessible element, so a screen reader gives the range and its score together and not as two
 * loose texts. The score is also the index into the colours.
 */
const Band = ({ cell: [range, score = 0] }: { cell: Cell }) => (
  <View
    accessible
    role="group"
    aria-label={range}
    accessibilityValue={{ text: `Score ${score}` }}
    style={[styles.band, { backgroundColor: partialScoreColours[score] }]}
  >
    <ThemedText fontSize="medium" textAlign="center">
      {range}
    </ThemedText>
    <ThemedText fontSize="h5" fontWeight="bold" textAlign="center">
      {score}
    </ThemedText>
  </View>
);

/** What each reading adds to the score, as the app itself counts it. */
const ScoringChart = () => (
  <PageContainer>
    {/* Nothing on it can be pressed, so a keyboard scrolls the page itself. */}
    <ScrollView tabIndex={0}>
      <PageHeading title={'NEWS2™\uFE0F scoring card'} subtitle="Each reading, and what it scores" />
      {getRows().map(([name, unit, cells]) => (
        <Card key={name} padding="sm">
          <View style={styles.reading}>
            <ThemedText role="heading" fontWeight="bold">
              {name}
            </ThemedText>
            <ThemedText regular fontSize="medium" color="darkGray">
              {unit}
            </ThemedText>
          </View>
          <View style={styles.bands}>
            {cells.map((cell) => (
              <Band key={cell[0]} cell={cell} />
            ))}
          </View>
        </Card>
      ))}
    </ScrollView>
  </PageContainer>
);

export default ScoringChart;

/**
 * Bands grow to fill their line and wrap when they don't fit, so the cells of one reading can take
 * up several lines.
 */
const styles = StyleSheet.create({
  reading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: theme.space.xs },
  bands: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.xxxs, marginTop: theme.space.xs },
  band: {
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: 'space-between',
    paddingHorizontal: theme.space.xxxs,
    paddingVertical: theme.space.xxs,
    borderRadius: theme.space.xs,
  },
});
