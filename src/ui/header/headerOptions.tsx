import type { NativeStackHeaderProps, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { theme } from '@/ui/theme';
import { HeaderBackButton } from './HeaderBackButton';
import { HeaderBar } from './HeaderBar';
import { HeaderTitle } from './HeaderTitle';

interface Props {
  navigation: { goBack(): void };
}

/** Callers pass translated text. */
export const getHeaderTitleOptions = (
  title: string,
  colour?: string,
): Pick<NativeStackNavigationOptions, 'headerTitle'> => ({
  headerTitle: () => <HeaderTitle title={title} colour={colour} />,
});

function drawHeader({ options, back }: NativeStackHeaderProps) {
  const { headerTitle, headerLeft, headerRight, headerStyle, headerTintColor: tintColor } = options;
  const control = { tintColor, canGoBack: !!back };
  return (
    <HeaderBar
      left={headerLeft?.(control)}
      title={typeof headerTitle === 'function' && headerTitle({ tintColor, children: '' })}
      right={headerRight?.(control)}
      style={headerStyle}
    />
  );
}

/** For navigators inside which others draw the headers. Without a `header` the library loads its own, to hide it. */
export const withoutHeader = { headerShown: false, header: () => null };

/** The defaults of every screen of the App stack and of the passcode stack. */
export const defaultScreenOptions = ({ navigation }: Props): NativeStackNavigationOptions => ({
  ...getHeaderTitleOptions(''),
  header: drawHeader,
  headerLeft: () => <HeaderBackButton onPress={() => navigation.goBack()} />,
  animation: 'none',
});

/** The defaults of the screens of a stack that stands inside a route. */
export const defaultNestedScreenOptions = (props: Props): NativeStackNavigationOptions => ({
  ...defaultScreenOptions(props),
  headerTintColor: theme.headerStyles.headerTintColor,
  contentStyle: { backgroundColor: theme.colors.lightestPurple },
});
