import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { BodyMapSVG, type BodyMapProps } from './BodyMapSVG';

/** A drawing of the body in the middle of the room that its page leaves, and whole in it. */
export const CentredBodyMap = (drawing: BodyMapProps) => (
  <View style={styles.room}>
    <BodyMapSVG {...drawing} svgWrapperProps={{ style: styles.drawing }} />
  </View>
);

const styles = StyleSheet.create({
  room: { flexGrow: 1, minHeight: 200, marginHorizontal: theme.space.med },
  drawing: { position: 'absolute', width: '100%', height: '100%' },
});
