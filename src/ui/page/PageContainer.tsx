import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { KitProps } from '@/ui/kitProps';
import { KeyboardSpace } from '@/ui/screen/KeyboardSpace';
import { PageCoverContext } from '@/ui/screen/PageCoverContext';
import { resolveColour, type Colour } from '@/ui/theme';
import { PageLip } from './PageLip';

export interface PageContainerProps extends KitProps {
  backgroundColor?: Colour;
  /** For a page without a `PageHeading`: the white of its header ends round, as a heading does. */
  hasLip?: boolean;
  /** They rise over the page, and while one is open no screen reader goes under it. */
  sheets?: ReactNode;
  children?: ReactNode;
}

/**
 * Its colour runs to every edge; its content ends above the keyboard and, where no tab bar stands below the page, above
 * the bottom safe area, so a floating button is never covered.
 */
export function PageContainer({
  backgroundColor = 'lightestPurple',
  hasLip = false,
  sheets,
  children,
  style,
  ...rest
}: PageContainerProps) {
  const insets = useSafeAreaInsets();
  const tabBarHeight = useContext(BottomTabBarHeightContext);
  const bottom = tabBarHeight ? 0 : insets.bottom;
  const [isCovered, setIsCovered] = useState(false);
  return (
    <KeyboardSpace
      alreadyFree={bottom}
      {...rest}
      style={[styles.fill, { backgroundColor: resolveColour(backgroundColor) }]}
    >
      {hasLip ? <PageLip /> : null}
      {/* Margins, since what floats over the page is placed from its edge, not from its padding. */}
      <View
        style={[
          styles.fill,
          { marginBottom: bottom, marginLeft: insets.left, marginRight: insets.right },
          style,
        ]}
      >
        {sheets ? (
          <PageCoverContext value={setIsCovered}>
            <View aria-hidden={isCovered} style={styles.fill}>
              {children}
            </View>
            {sheets}
          </PageCoverContext>
        ) : (
          children
        )}
      </View>
    </KeyboardSpace>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
