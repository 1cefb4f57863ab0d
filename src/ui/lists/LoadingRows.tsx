/*
 * Builds placeholder rows out of `ListItem` itself, so they follow its margins, height and
 * borders. A disc stands for the icon and two bars for the texts, and an empty view as `right`
 * keeps the chevron away. The outer view is a single element to a screen reader, which reads out
 * that the list is loading.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import type { KitProps } from '@/ui/kitProps';
import { theme } from '@/ui/theme';
import { ListItem } from './ListItem';

/**
 * `width` is a share of the column of texts: where that is 200 wide, 56% gives 112 and 34% gives
 * 68.
 */
interface BarProps {
  width: `${number}%`;
  height: number;
}

/** Stands where a text will. */
export const LoadingBar = (size: BarProps) => <View style={[styles.bar, size]} />;

/** Stands where the rows of a list will, while they load. */
export const LoadingRows = ({ testID = 'loading-rows', style }: KitProps) => (
  <View testID={testID} accessible role="progressbar" aria-label={i18n.t('global.loading')} style={style}>
    {[1, 2, 3, 4].map((row) => (
      <ListItem
        key={row}
        iconComponent={<View style={styles.disc} />}
        label={null}
        description={<LoadingBar width="56%" height={14} />}
        right={<View />}
      >
        <LoadingBar width="34%" height={12} />
      </ListItem>
    ))}
  </View>
);

const styles = StyleSheet.create({
  disc: {
    width: theme.touchTarget,
    height: theme.touchTarget,
    borderRadius: theme.radii.full,
    backgroundColor: theme.colors.lightestPurple,
  },
  bar: {
    marginVertical: theme.space.xxs,
    borderRadius: theme.radii.full,
    backgroundColor: theme.colors.lightPurple,
  },
});
