/*
 * Lays out a sign-in page: a head in the brand colour, and below it a white sheet in which the
 * title and the content scroll. Whether onBack is given decides if the head holds a back button or
 * the logo. The measures of the window come from hooks, so the layout follows when they change.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { FormScrollView } from '@/ui/page/FormScrollView';
import { PageContainer } from '@/ui/page/PageContainer';
import { ForAnybodyContext } from '@/ui/popups/ForAnybodyContext';
import { StatusBarArea } from '@/ui/screen/StatusBarArea';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { PageTitle } from '@/ui/text/PageTitle';
import { StatusBarConfigs, theme } from '@/ui/theme';

/**
 * React Native's bundler finds the picture by this literal path, so the path cannot be put
 * together at run time.
 */
const logo = require('../../../resources/icons/logo.png');

interface Props {
  title?: string;
  /** Absent on a first page. */
  onBack?(): void;
  children: ReactNode;
  testID?: string;
}

/** On a narrower phone the texts need the room more than the margins do. */
const spaciousWidth = 360;

/** The ground of every page on the way into the app. Also shows on a locked one: it names no client. */
export function SignInPage({ title, onBack, children, testID }: Props) {
  // Below 360 the side padding of the content falls from lg to med; at exactly 360 it stays, as
  // the comparison is strict.
  const { width } = useWindowDimensions();
  // Matters only where the logo is shown: it shrinks from 72 to 44 and its margins from lg to xs.
  const isLow = useIsLow();
  return (
    <PageContainer testID={testID}>
      <View style={styles.brand}>
        <StatusBarArea config={StatusBarConfigs.whiteOnBlue} />
        {onBack ? (
          <HeaderBackButton color="white" onPress={onBack} style={styles.back} />
        ) : (
          <Image aria-hidden source={logo} style={[styles.logo, isLow && styles.low]} resizeMode="contain" />
        )}
      </View>
      <View style={[styles.fill, styles.brand]}>
        <View style={[styles.fill, styles.sheet]}>
          <FormScrollView contentContainerStyle={[styles.content, width < spaciousWidth && styles.narrow]}>
            {title ? (
              <PageTitle fontSize="h3" maxFontSizeMultiplier={1.2}>
                {title}
              </PageTitle>
            ) : null}
            <ForAnybodyContext value>{children}</ForAnybodyContext>
          </FormScrollView>
        </View>
      </View>
    </PageContainer>
  );
}

/**
 * The brand colour also lies behind the sheet, where it shows at the rounded corners. The hidden
 * overflow cuts the scrolling content to the same curve.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  brand: { backgroundColor: theme.brand[4] },
  back: { margin: theme.space.xs, alignSelf: 'flex-start' },
  logo: {
    width: 72,
    height: 72,
    alignSelf: 'center',
    marginTop: theme.space.lg,
    marginBottom: theme.space.lg,
  },
  // The keyboard needs the room.
  low: { width: 44, height: 44, marginTop: theme.space.xs, marginBottom: theme.space.xs },
  sheet: {
    overflow: 'hidden',
    backgroundColor: theme.colors.white,
    borderTopLeftRadius: theme.radii.sheet,
    borderTopRightRadius: theme.radii.sheet,
  },
  content: { maxWidth: 480, padding: theme.space.lg, paddingTop: theme.space.xl, gap: theme.space.med },
  narrow: { paddingHorizontal: theme.space.med },
});
