/** Every colour, size and face of the app. This file imports nothing, so that selectors may use it too. */

const ink = '#221F3D';

const colors = {
  white: '#FFFFFF',
  black: '#000000',
  dark: '#444946',
  /** What one reads first, and icons. */
  charcoal: ink,
  /** What explains it. */
  darkGray: '#5C5870',
  /** The lightest grey whose lines are seen in sunlight: the edge of a field. */
  gray: '#949494',
  lightGray: '#DEDEDE',
  lightestGray: '#F3F3F3',
  teal: '#1F7A76',
  brightTeal: '#54C5C1',
  darkTeal: '#316663',
  primary: '#316663',
  lightestTeal: '#D4F0EF',
  purple: '#8F89CF',
  darkPurple: '#6B62C4',
  secondary: '#6B62C4',
  darkestPurple: '#3D38A2',
  lightPurple: '#DAD7F1',
  /** The ground of every page. */
  lightestPurple: '#F4F2FB',
  blue: '#448CC9',
  lightBlue: '#8FBADF',
  lightestBlue: '#F8FDFF',
  darkBlue: '#0A517E',
  red: '#A32F29',
  darkestRed: '#7A231F',
  lightRed: '#F5D8D6',
  lightestRed: '#FFECEB',
  green: '#316F2A',
  lightGreen: '#DCF1DA',
} as const;

/** The scales go from light to dark; the brand blue is step 4, the darkest neutral is the ink. */
const brand = { 0: '#E4EEFB', 1: '#A3C6EC', 2: '#5B93D3', 3: '#2F75C4', 4: '#0459B4', 5: '#023A78' } as const;
const neutral = {
  0: '#FFFFFF',
  1: '#F3F3F3',
  2: '#A3B0C2',
  3: '#627693',
  4: '#4C5158',
  5: ink,
} as const;
const warning = { 1: '#FCECCF', 3: '#F6C56F', 5: '#6B4A00' } as const;

const space = {
  xxxs: 2,
  xxs: 4,
  xs: 8,
  sm: 12,
  med: 16,
  lg: 24,
  xl: 32,
  xxl: 64,
  xxxl: 96,
  headerHeight: 80,
  /** A floating button. */
  ctaHeight: 60,
  textAreaHeight: 100,
  textInputHeight: 200,
} as const;

const fontSizes = { small: 12, medium: 14, p: 16, h5: 18, h4: 21, h3: 28, h2: 38, h1: 51 } as const;
const lineHeights = { small: 16, medium: 20, p: 24, h5: 24, h4: 27, h3: 34, h2: 46, h1: 60 } as const;

/** A weight picks a face. `fontWeight` itself never reaches the platform, which would thicken a bold face again. */
const fontWeights = { light: '300', medium: '500', bold: '600' } as const;

const fonts = {
  fontCircularStdBook: 'CircularStd-Book',
  fontCircularStdMedium: 'CircularStd-Medium',
  fontCircularStdBold: 'CircularStd-Bold',
  fontCircularStdBlack: 'CircularStd-Black',
} as const;

/** For cards, rows, tiles and fields; for a page's head, sheets and popups; for pills. */
const radii = { rounded: 4, card: 16, sheet: 24, full: 999 } as const;

export const theme = {
  colors,
  brand,
  neutral,
  warning,
  space,
  radii,
  /** The lower corners of what hangs from the top of a page. */
  hanging: { borderBottomLeftRadius: radii.sheet, borderBottomRightRadius: radii.sheet },
  borderWidths: { default: 1, double: 2 },
  imageSizes: { icon: 24, med: 40, lg: 80, xl: 120 },
  iconSizes: { sm: 16, md: 20, lg: 24, xl: 36 },
  /** The least width and height of anything pressable. */
  touchTarget: 44,
  /** The least height of buttons, fields and settings. */
  controlHeight: 52,
  /** Without the bottom safe area. */
  tabBarHeight: 80,
  /** In windows less high than this a page's head scrolls away with the page. */
  lowWindow: 640,
  shadow: '0 1px 3px rgba(61, 56, 162, 0.12)',
  /** Of what lies over the page. */
  shadowFloating: '0 3px 8px rgba(34, 31, 61, 0.25)',
  fontSizes,
  lineHeights,
  fontWeights,
  fonts,
  /** Texts in places of fixed height grow with the system's text size up to here. */
  maxFontScale: 1.4,
  headerStyles: {
    headerTitleStyle: { color: neutral[5], fontFamily: fonts.fontCircularStdBook, fontSize: 18 },
    headerTintColor: colors.darkPurple,
    headerStyle: { borderBottomWidth: 0 },
  },
} as const;

export type ColorName = keyof typeof colors;
/** A name of `theme.colors`, or any colour text. */
export type Colour = ColorName | (string & {});
/** A name of `theme.space`, or a number of points. */
export type Space = keyof typeof space | number;
export type FontSizeName = keyof typeof fontSizes;
export type FontWeightName = keyof typeof fontWeights;

export const resolveColour = (colour: Colour): string => (colors as Record<string, string>)[colour] ?? colour;

export const resolveSpace = (value: Space): number => (typeof value === 'number' ? value : space[value]);

export interface StatusBarConfig {
  backgroundColor: string;
  barStyle: 'dark-content' | 'light-content';
}

export const StatusBarConfigs = {
  darkOnWhite: { backgroundColor: colors.white, barStyle: 'dark-content' },
  whiteOnBlue: { backgroundColor: brand[4], barStyle: 'light-content' },
  yellow: { backgroundColor: warning[3], barStyle: 'dark-content' },
  black: { backgroundColor: colors.black, barStyle: 'light-content' },
} as const satisfies Record<string, StatusBarConfig>;

export interface HeaderColor {
  backgroundColor: string;
  textColor: string;
  statusBarProps: StatusBarConfig;
}

export const HeaderColors = {
  purpleOnWhite: {
    backgroundColor: colors.white,
    textColor: colors.darkPurple,
    statusBarProps: StatusBarConfigs.darkOnWhite,
  },
  whiteOnBlue: {
    backgroundColor: brand[4],
    textColor: colors.white,
    statusBarProps: StatusBarConfigs.whiteOnBlue,
  },
  blueOnWhite: {
    backgroundColor: colors.white,
    textColor: brand[4],
    statusBarProps: StatusBarConfigs.darkOnWhite,
  },
} as const satisfies Record<string, HeaderColor>;
