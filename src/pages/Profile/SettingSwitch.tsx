import { Pressable, StyleSheet, Switch, View } from 'react-native';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

interface Props {
  text: string;
  accessibilityLabel: string;
  value: boolean;
  onChange(): void;
}

export const SettingSwitch = ({ text, accessibilityLabel, value, onChange }: Props) => (
  <View style={styles.row}>
    {/* The switch alone is a small target. It also speaks for both. */}
    <Pressable aria-hidden tabIndex={-1} onPress={onChange} style={styles.text}>
      <ThemedText>{text}</ThemedText>
    </Pressable>
    <Switch
      aria-label={accessibilityLabel}
      value={value}
      onValueChange={onChange}
      trackColor={{ true: theme.colors.darkTeal, false: theme.colors.gray }}
      thumbColor={theme.colors.white}
      // The browser draws the thumb in a colour of its own while on.
      {...{ activeThumbColor: theme.colors.white }}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { minHeight: theme.controlHeight, flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  text: { flex: 1, minHeight: theme.controlHeight, justifyContent: 'center' },
});
