import { StyleSheet } from 'react-native';
import { Button } from '@/ui/Button';

/** Empties the page. What was recorded before stays until that is submitted. */
export const ClearObservationButton = ({ onPress }: { onPress(): void }) => (
  <Button text="Clear observation" color="darkestPurple" clickHandler={onPress} style={styles.button} />
);

const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
