import { StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { LineDrawing } from './LineDrawing';

interface Props {
  /** Of `iconPaths`, or another drawing on the same ground. */
  path: string;
  /** `row` begins a row, `tile` stands in a tile, `page` fills the free space of a page with one question. */
  size?: keyof typeof sizes;
  /** Grey: nothing is recorded yet. */
  isQuiet?: boolean;
  /** Lies on a tinted ground, as that of a chosen answer. */
  isOnTint?: boolean;
}

const sizes = {
  row: { disc: 44, icon: 24 },
  tile: { disc: 64, icon: 34 },
  page: { disc: theme.imageSizes.xl, icon: 60 },
};

/** A section's icon on its round ground. */
export function IconDisc({ path, size = 'row', isQuiet = false, isOnTint = false }: Props) {
  const { disc, icon } = sizes[size];
  const { lightPurple, darkPurple, lightestPurple, darkGray, lightestTeal, darkTeal, white } = theme.colors;
  const [ground, line] =
    size === 'page'
      ? [lightPurple, darkPurple]
      : isQuiet
        ? [lightestPurple, darkGray]
        : [isOnTint ? white : lightestTeal, darkTeal];
  return (
    <View aria-hidden style={[styles.disc, { width: disc, height: disc, backgroundColor: ground }]}>
      <LineDrawing path={path} size={icon} colour={line} strokeWidth={size === 'page' ? 1.6 : 2} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: theme.radii.full },
});
