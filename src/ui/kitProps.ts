import type { StyleProp, ViewStyle } from 'react-native';

/** What every component of the kit takes and passes on. */
export interface KitProps<Style = ViewStyle> {
  testID?: string;
  accessibilityLabel?: string;
  /** Applied last. */
  style?: StyleProp<Style>;
}
