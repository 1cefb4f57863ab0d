/*
 * Writes a page's title, colours and controls into the navigator's header, and sets the status bar
 * to match. Both run as layout effects, again whenever something they depend on changes.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useLayoutEffect, type ReactNode } from 'react';
import { useUpdateOrvaneStatusBar } from '@/ui/screen/useUpdateOrvaneStatusBar';
import type { HeaderColor } from '@/ui/theme';
import { HeaderBackButton } from './HeaderBackButton';
import { getHeaderTitleOptions } from './headerOptions';

interface PageHeader {
  title: string;
  /**
   * Compared by identity: an object built in each render would run both effects each time.
   */
  colours: HeaderColor;
  /**
   * Keep the same function between renders, for the same reason.
   */
  onBack(): void;
  /** The same element as long as it is to stay as it is. */
  right?: ReactNode;
}

/** For a page that has its header follow what it shows. */
export function usePageHeader({ title, colours, onBack, right }: PageHeader) {
  const navigation = useNavigation();
  const updateStatusBar = useUpdateOrvaneStatusBar();
  useLayoutEffect(() => {
    const options: NativeStackNavigationOptions = {
      ...getHeaderTitleOptions(title, colours.textColor),
      headerStyle: { backgroundColor: colours.backgroundColor },
      headerLeft: () => <HeaderBackButton color={colours.textColor} onPress={onBack} />,
      headerRight: right ? () => right : undefined,
    };
    // Options are merged into earlier ones, so `headerRight` is named even when undefined: that
    // takes away a control set before.
    navigation.setOptions(options);
  }, [navigation, title, colours, onBack, right]);
  useLayoutEffect(() => updateStatusBar(colours.statusBarProps), [updateStatusBar, colours]);
}
