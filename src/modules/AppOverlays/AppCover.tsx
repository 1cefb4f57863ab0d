import { Image, StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';

const logo = require('../../../resources/icons/splash.png');

/** Lies over everything while the phone shows the app among others, as its opening looks. */
export const AppCover = () => (
  <View testID="app-cover" aria-hidden style={[StyleSheet.absoluteFill, styles.cover]}>
    <Image source={logo} style={styles.logo} />
  </View>
);

const styles = StyleSheet.create({
  cover: { backgroundColor: theme.colors.white, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 160, height: 160 },
});
