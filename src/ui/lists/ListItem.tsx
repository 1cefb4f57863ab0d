/*
 * Draws one row of a list: something in front (a number, icon or picture), the texts, and a sign
 * at the end. It first works out its number, its colour and the width left for the texts, then
 * hands that width to `ThemedText` as `room`. The row does not react to presses itself; a wrapper
 * such as `PressableListItem` adds that.
 */
import type { ReactNode } from 'react';
import { Dimensions, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IconDisc } from '@/ui/drawings/IconDisc';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import type { KitProps } from '@/ui/kitProps';
import { ThemedText } from '@/ui/text/ThemedText';
import { needsAllRoom } from '@/ui/text/wholeWords';
import { theme, type Colour } from '@/ui/theme';
import { PersonPicture } from './PersonPicture';

export interface ListItemProps extends KitProps {
  /** Asked at every drawing, so it must not count: the page numbers its rows first. */
  getNumber?(): number | undefined;
  /** The one thing to do now: filled. A page has at most one. */
  isNext?: boolean;
  /** In progress: blue. */
  isNow?: boolean;
  /** A drawing of `iconPaths` or the like. */
  icon?: string;
  /** Greys the icon; without it, `isQuiet` does. */
  isIconQuiet?: boolean;
  /**
   * Stays when large text needs all the room, unlike `icon`, which is then dropped.
   */
  iconComponent?: ReactNode;
  /** "NO_IMAGE" gives the default person. */
  pictureUrl?: string;
  label: ReactNode;
  description?: ReactNode;
  labelColor?: Colour;
  descriptionColor?: Colour;
  /**
   * Works only on a description given as a string; other content has to limit itself.
   */
  descriptionNumberOfLines?: number;
  /** Under the description. */
  children?: ReactNode;
  /** Instead of the tick or chevron. */
  right?: ReactNode;
  /**
   * Also tints the number's disc and its figure, so a numbered row shows that it is done at both
   * ends.
   */
  rightTick?: boolean;
  /** Greys the tick or chevron. The row can still be pressed. */
  isQuiet?: boolean;
  /**
   * Applied before `style`, which wins where both set the same thing.
   */
  rowStyle?: StyleProp<ViewStyle>;
}

/** A white card: who or what, one grey line, and a sign at its end. */
export function ListItem({
  getNumber,
  isNext = false,
  isNow = false,
  icon,
  isIconQuiet,
  iconComponent,
  pictureUrl,
  label,
  description,
  labelColor,
  descriptionColor,
  descriptionNumberOfLines,
  children,
  right,
  rightTick = false,
  isQuiet = false,
  rowStyle,
  style,
  ...rest
}: ListItemProps) {
  const number = getNumber?.();
  // White on the filled row, blue on one in progress. Otherwise it stays undefined, so that the
  // label, the description and the sign each fall back to their own default.
  const colour = isNext ? 'white' : isNow ? theme.brand[4] : undefined;
  // Where the texts need the whole width, the icon gives up its place.
  const disc = needsAllRoom() ? undefined : icon;
  // The width of what stands in front: 32 for a number, else 44 for an icon, else 48 for a
  // picture. With none of them it is falsy, and `room` then takes off no gap either.
  const before =
    (number && numberSize) || ((disc || iconComponent) && discSize) || (pictureUrl && pictureSize);
  // What the texts can fill. In a window 390 wide, a numbered row with a chevron has 390 less
  // `takenAlways`, less `theme.iconSizes.lg`, less 32 and one `theme.space.sm`. Content in `right`
  // is reckoned at `theme.imageSizes.med`, whatever it really measures.
  const room =
    Dimensions.get('window').width -
    takenAlways -
    (right ? theme.imageSizes.med : theme.iconSizes.lg) -
    (before ? Number(before) + theme.space.sm : 0);
  return (
    <View {...rest} style={[styles.row, isNext && styles.next, isNow && styles.now, rowStyle, style]}>
      {number === undefined ? null : (
        <View style={[styles.number, isNext && styles.nextNumber, rightTick && styles.doneNumber]}>
          <ThemedText
            fontSize="medium"
            fontWeight="bold"
            color={isNext || rightTick ? 'darkTeal' : 'darkGray'}
            maxFontSizeMultiplier={theme.maxFontScale}
          >
            {number}
          </ThemedText>
        </View>
      )}
      {disc ? <IconDisc path={disc} isQuiet={isIconQuiet ?? isQuiet} /> : null}
      {iconComponent ? <View style={styles.icon}>{iconComponent}</View> : null}
      {pictureUrl ? (
        <PersonPicture
          person={pictureUrl === 'NO_IMAGE' ? undefined : { image_url: pictureUrl }}
          size={pictureSize}
        />
      ) : null}
      <View style={styles.texts}>
        <ThemedText
          fontSize="h5"
          fontWeight={isNext || pictureUrl ? 'bold' : 'medium'}
          color={labelColor ?? colour ?? 'charcoal'}
          room={room}
        >
          {label}
        </ThemedText>
        {isText(description) ? (
          <ThemedText
            regular
            room={room}
            color={descriptionColor ?? colour ?? 'darkGray'}
            numberOfLines={descriptionNumberOfLines}
          >
            {description}
          </ThemedText>
        ) : (
          description
        )}
        {children}
      </View>
      {right ? (
        <View>{right}</View>
      ) : (
        <End tick={rightTick} colour={isQuiet ? 'lightGray' : colour} size={isNext ? 'lg' : 'md'} />
      )}
    </View>
  );
}

/**
 * React Native allows a string only inside a text element, so it gets one. A view, such as the bar
 * of `LoadingRows`, goes into the row as it is.
 */
const isText = (content: ReactNode) => typeof content === 'string' && content !== '';

/**
 * A given colour wins over the defaults: `isQuiet` sends light grey, a next row white. The tick is
 * large whatever `size` says, which applies to the chevron alone.
 */
const End = ({ tick, colour, size }: { tick: boolean; colour?: Colour; size: 'md' | 'lg' }) =>
  tick ? (
    <SvgIcon name="Check" size="lg" iconColour={colour ?? 'darkTeal'} />
  ) : (
    <SvgIcon name="ChevronRight" size={size} iconColour={colour ?? 'darkPurple'} />
  );

/**
 * `pictureSize` and `numberSize` both size what is drawn and enter the sum for `room`, so one
 * change keeps the two in step. `discSize` is used for the sum only, as `IconDisc` draws itself
 * without being told a size.
 */
const pictureSize = 48;
const numberSize = 32;
const discSize = 44;
/** By margins, padding and the gap before the sign at the end. */
const takenAlways = 2 * (theme.space.med + 14) + theme.space.sm;

/**
 * The row's horizontal margin, its padding of 14 and its gap are added up again in `takenAlways`.
 * Change them together, or the texts are told a wrong width.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    marginHorizontal: theme.space.med,
    marginBottom: theme.space.xs,
    paddingHorizontal: 14,
    paddingVertical: theme.space.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lightPurple,
    borderWidth: theme.borderWidths.default,
    borderRadius: theme.radii.card,
  },
  next: {
    minHeight: 84,
    backgroundColor: theme.colors.darkTeal,
    borderColor: theme.colors.darkTeal,
    boxShadow: theme.shadowFloating,
  },
  now: { backgroundColor: theme.brand[0], borderColor: theme.brand[1] },
  number: {
    width: numberSize,
    height: numberSize,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.lightestPurple,
    borderRadius: theme.radii.full,
  },
  nextNumber: { backgroundColor: theme.colors.white },
  doneNumber: { backgroundColor: theme.colors.lightestTeal },
  icon: { minWidth: theme.imageSizes.med, alignItems: 'center' },
  texts: { flex: 1 },
});
