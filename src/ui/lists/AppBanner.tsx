/*
 * Draws a notice whose heading folds its body away, with a link that dials a number or opens a
 * website. The severity picks icon and colours, and `linkOf` turns the link into a wording, an
 * icon and a function to call, or into nothing. The caller owns the folded state: a tap only calls
 * `onToggle`, and the banner changes when `isFolded` comes back changed.
 */
import { i18n, type TranslationKey } from '@/i18n/i18n';
import { StyleSheet, View } from 'react-native';
import { callNumber, isWebsite, openUrl } from '@/services/phone/openUrl';
import { LinkButton } from '@/ui/buttons/LinkButton';
import type { IconName } from '@/ui/drawings/iconPaths';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import type { KitProps } from '@/ui/kitProps';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

export interface AppBannerProps extends KitProps {
  is_active: boolean;
  severity?: string | null;
  title: string;
  message?: string | null;
  link?: { type: string; value: string } | null;
  /** The country in which its number is dialled, unless that names its own. */
  region?: string | null;
  isFolded: boolean;
  /** Folds and unfolds it. */
  onToggle(): void;
}

interface Look {
  icon: IconName;
  ground: string;
  colour: string;
}

/**
 * Keyed by the severity as it arrives, in capitals. One that is not listed here, or null, falls
 * back to `information`.
 */
const looks: Record<string, Look> = {
  HIGH: { icon: 'AlertIcon', ground: theme.colors.lightRed, colour: theme.colors.darkestRed },
  MEDIUM: { icon: 'AlertIcon', ground: theme.warning[1], colour: theme.warning[5] },
};

const information: Look = { icon: 'Info', ground: theme.brand[0], colour: theme.brand[4] };

/**
 * How one type of link is worded and opened. `open` may return whatever it likes, since the banner
 * drops the result.
 */
interface Way {
  text: TranslationKey;
  icon: IconName;
  open(value: string, region?: string): unknown;
}

/**
 * Keyed by `link.type`. A new type needs an entry here, or its link is left out.
 */
const links: Record<string, Way> = {
  tel: { text: 'global.call_number', icon: 'Phone', open: callNumber },
  url: { text: 'global.visit_website', icon: 'Website', open: openUrl },
};

/**
 * Gives undefined for no link, for a type not in `links`, and for a `url` whose value `isWebsite`
 * refuses. The banner then shows its message without a button.
 */
function linkOf(link: AppBannerProps['link']) {
  if (!link || (link.type === 'url' && !isWebsite(link.value))) return undefined;
  return links[link.type];
}

/** A notice above a list. A tap folds it to its title. */
export function AppBanner({
  is_active: isActive,
  severity,
  title,
  message,
  link,
  region,
  isFolded,
  onToggle,
  accessibilityLabel,
  testID,
  style,
}: AppBannerProps) {
  // An inactive banner takes no room at all, not even its margins.
  if (!isActive) return null;
  const { icon, ground, colour } = looks[severity ?? ''] ?? information;
  const way = linkOf(link);
  // With neither a message nor a usable link there is nothing to unfold, so the chevron and the
  // body are both left out.
  const hasBody = Boolean(message || way);
  return (
    <View testID={testID} style={[styles.banner, { backgroundColor: ground }, style]}>
      <Touchable
        onPress={onToggle}
        aria-label={accessibilityLabel ?? title}
        aria-expanded={!isFolded}
        style={styles.heading}
      >
        <SvgIcon name={icon} size="lg" iconColour={colour} />
        <ThemedText fontWeight="bold" style={styles.title}>
          {title}
        </ThemedText>
        {hasBody && <SvgIcon name={isFolded ? 'ChevronDown' : 'ChevronUp'} iconColour={colour} />}
      </Touchable>
      {!isFolded && hasBody && (
        <View style={styles.body}>
          {message ? (
            <ThemedText regular fontSize="medium" color="darkGray">
              {message}
            </ThemedText>
          ) : null}
          {link && way ? (
            <LinkButton
              text={i18n.t(way.text)}
              icon={way.icon}
              clickHandler={() => void way.open(link.value, region ?? undefined)}
              style={styles.link}
            />
          ) : null}
        </View>
      )}
    </View>
  );
}

/**
 * Shared by the title's padding and the negative margins that take it back: the title adds 10
 * below itself and the body starts 10 higher. Changed in one place only, they would no longer
 * cancel out.
 */
const gap = 10;

const styles = StyleSheet.create({
  banner: {
    marginHorizontal: theme.space.med,
    marginTop: theme.space.sm,
    marginBottom: theme.space.xxs,
    paddingHorizontal: 14,
    borderRadius: theme.radii.card,
  },
  heading: { minHeight: theme.touchTarget, flexDirection: 'row', alignItems: 'center', gap },
  title: { flex: 1, paddingVertical: gap },
  // The title's room for a thumb reaches down to the message, and the link's from there past the card's end.
  body: { marginTop: -gap, paddingLeft: theme.iconSizes.lg + gap, paddingBottom: gap },
  link: { alignSelf: 'flex-start', marginTop: -theme.space.xxs, marginBottom: -gap },
});
