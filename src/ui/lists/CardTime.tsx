import { StyleSheet, View } from 'react-native';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

interface Props {
  /** An hour of the clock, or a part of the day. */
  time: string;
  isExact?: boolean;
}

/** At the end of a card: for when it is planned. What has to be on the minute stands out. */
export const CardTime = ({ time, isExact = false }: Props) => (
  <View style={styles.time}>
    {isExact ? <SvgIcon name="Notification" iconColour="darkPurple" /> : null}
    <ThemedText
      fontWeight={isExact ? 'bold' : undefined}
      regular={!isExact}
      fontSize={isExact ? undefined : 'medium'}
      color={isExact ? 'darkPurple' : 'darkGray'}
    >
      {time}
    </ThemedText>
  </View>
);

const styles = StyleSheet.create({
  time: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xxs, minHeight: 24 },
});
