/*
 * Draws one row of a list, from left to right: number, icon, picture, texts and an end piece. The
 * parts before the texts appear only when their props are given, whereas the end falls back to a
 * tick or chevron. The row itself handles no presses and keeps no state, so its look follows from
 * the props alone.
 */
import type { ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import type { KitProps } from './kitProps';
import { PersonPicture } from './PersonPicture';
import { SvgIcon } from './SvgIcon';
import { theme, type Colour } from './theme';
import { ThemedText } from './ThemedText';

export interface ListItemProps extends KitProps {
  /** Asked at every drawing, so it must not count: the page numbers its rows first. */
  getNumber?(): number | undefined;
  /** The step to take now: its number stands out. */
  isNext?: boolean;
  /**
   * `disabled` picks between the first two pictures. The picture is hidden from screen readers, so
   * the label has to carry its meaning.
   */
  icon?: { enabled: ImageSourcePropType; disabled: ImageSourcePropType; editing?: ImageSourcePropType };
  iconComponent?: ReactNode;
  /** "NO_IMAGE" gives the default person. */
  pictureUrl?: string;
  /**
   * Is wrapped in a text element whatever it is, so a node given here has to be able to stand
   * inside a text.
   */
  label: ReactNode;
  /**
   * A string gets the small grey style; any other node is drawn as it is and brings its own.
   */
  description?: ReactNode;
  labelColor?: Colour;
  descriptionColor?: Colour;
  /**
   * Like `descriptionColor`, works only on a description that is a string.
   */
  descriptionNumberOfLines?: number;
  /** Under the description. */
  children?: ReactNode;
  /** Instead of the tick or chevron. */
  right?: ReactNode;
  /**
   * Turns the chevron into a tick, unless `right` takes the place of both.
   */
  rightTick?: boolean;
  /** Greys the tick or chevron. Presses belong to the `Touchable` around the row. */
  disabled?: boolean;
  /**
   * Each row draws the line below itself, so only the first needs one above. If all had both,
   * neighbours would show a double line.
   */
  isFirstItem?: boolean;
  /**
   * Laid before `style`, which wins where the two differ.
   */
  rowStyle?: StyleProp<ViewStyle>;
}

export function ListItem({
  getNumber,
  isNext = false,
  icon,
  iconComponent,
  pictureUrl,
  label,
  description,
  labelColor = 'black',
  descriptionColor = 'darkGray',
  descriptionNumberOfLines,
  children,
  right,
  rightTick = false,
  disabled = false,
  isFirstItem = false,
  rowStyle,
  style,
  ...rest
}: ListItemProps) {
  // Asked once per drawing and kept, as the value is both tested and shown. Only undefined leaves
  // the circle out; a 0 would be drawn.
  const number = getNumber?.();
  // `right` is tested for truth, so null, false or an empty string do not clear the end of the row
  // but bring back the tick or chevron. The texts take the width that the other parts leave, which
  // pushes that end to the edge.
  return (
    <View {...rest} style={[styles.row, isFirstItem && styles.first, rowStyle, style]}>
      {number === undefined ? null : (
        <View style={[styles.number, isNext && styles.next]}>
          <ThemedText
            fontSize="medium"
            fontWeight="bold"
            color={isNext ? 'white' : undefined}
            maxFontSizeMultiplier={theme.maxFontScale}
          >
            {number}
          </ThemedText>
        </View>
      )}
      {icon ? (
        <Image
          aria-hidden
          source={disabled ? icon.disabled : icon.enabled}
          style={styles.picture}
          resizeMode="contain"
        />
      ) : null}
      {iconComponent ? <View style={styles.icon}>{iconComponent}</View> : null}
      {pictureUrl ? (
        <PersonPicture person={pictureUrl === 'NO_IMAGE' ? undefined : { image_url: pictureUrl }} />
      ) : null}
      <View style={styles.texts}>
        <ThemedText color={labelColor}>{label}</ThemedText>
        {isText(description) ? (
          <ThemedText
            regular
            fontSize="medium"
            color={descriptionColor}
            numberOfLines={descriptionNumberOfLines}
          >
            {description}
          </ThemedText>
        ) : (
          description
        )}
        {children}
      </View>
      {right ? <View>{right}</View> : <End tick={rightTick} disabled={disabled} />}
    </View>
  );
}

/**
 * React Native allows a string only inside a text element, so strings must be told apart from
 * nodes that can stand in a view directly.
 */
const isText = (content: ReactNode) => typeof content === 'string' && content !== '';

/**
 * Disabled greys either icon; the choice between them depends on `tick` alone.
 */
function End({ tick, disabled }: { tick: boolean; disabled: boolean }) {
  return tick ? (
    <SvgIcon name="Check" size="lg" iconColour={disabled ? 'lightGray' : 'primary'} />
  ) : (
    <SvgIcon name="ChevronRight" iconColour={disabled ? 'lightGray' : 'secondary'} />
  );
}

/**
 * The row's height is a minimum, so long or enlarged text makes it grow. The number's circle is
 * fixed at 32 by 32, which is why the growth of its text is capped by `maxFontScale`.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 74,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
    paddingHorizontal: theme.space.med,
    paddingVertical: theme.space.sm,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lightGray,
    borderBottomWidth: theme.borderWidths.default,
  },
  first: { borderTopWidth: theme.borderWidths.default },
  number: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.lightestGray,
    borderRadius: theme.radii.full,
  },
  next: { backgroundColor: theme.colors.primary },
  picture: { width: theme.imageSizes.med, height: theme.imageSizes.med },
  icon: { minWidth: theme.imageSizes.med, alignItems: 'center' },
  texts: { flex: 1, gap: theme.space.xxxs },
});
