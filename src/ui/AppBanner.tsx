/*
 * Draws a notice as a banner whose body can be folded away. Two lookup tables turn the severity
 * into icon and colours, and the link type into a label and an action. The fold state is kept
 * twice: in the component for drawing, and in a module-level set that outlives unmounting, so a
 * tap has to update both.
 */
import { useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import type { IconName } from './iconPaths';
import type { KitProps } from './kitProps';
import { SvgIcon } from './SvgIcon';
import { theme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

export interface AppBannerProps extends KitProps {
  is_active: boolean;
  severity?: string | null;
  title: string;
  message?: string | null;
  link?: { type: string; value: string } | null;
}

interface Look {
  icon: IconName;
  ground: string;
  colour: string;
}

const looks: Record<string, Look> = {
  HIGH: { icon: 'AlertIcon', ground: theme.colors.lightRed, colour: theme.colors.darkestRed },
  MEDIUM: { icon: 'AlertIcon', ground: theme.warning[1], colour: theme.warning[5] },
};
/**
 * Used for a missing severity and for values without an entry in the table above, such as LOW.
 */
const information: Look = { icon: 'Info', ground: theme.brand[0], colour: theme.brand[4] };

/**
 * An address that the device can't open leads to no action; a rejection is left to the press
 * handler, which swallows it.
 */
async function openWebsite(address: string): Promise<void> {
  if (await Linking.canOpenURL(address)) await Linking.openURL(address);
}

/**
 * Keyed by the link's type. A type without an entry gets no link at all, so a new kind needs only
 * a new row here.
 */
const linkKinds: Record<string, { text: string; open(value: string): Promise<unknown> }> = {
  tel: { text: 'Call number', open: (number) => Linking.openURL(`tel:${number}`) },
  url: { text: 'Visit website', open: openWebsite },
};

/** What was read and folded stays so on every page, until the app is started again. */
const folded = new Set<string>();

/** What the agency tells its carers. Open at first; a tap folds and unfolds it. */
export function AppBanner({
  is_active: isActive,
  severity,
  title,
  message,
  link,
  accessibilityLabel,
  testID,
  style,
}: AppBannerProps) {
  // The text itself is the key for folding: a notice with new wording opens again when it is next
  // mounted, while a change of severity alone leaves it folded.
  const content = `${title}\n${message}`;
  // The set is consulted for the initial value only; after that the component's own state decides.
  const [isOpen, setIsOpen] = useState(!folded.has(content));
  // Has to stay below the hook, since React needs the same hooks on each render even when the
  // banner turns active or inactive.
  if (!isActive) return null;
  const toggle = () => {
    if (isOpen) folded.add(content);
    else folded.delete(content);
    setIsOpen(!isOpen);
  };
  const { icon, ground, colour } = looks[severity ?? ''] ?? information;
  const linkKind = link ? linkKinds[link.type] : undefined;
  // A title alone, or one with a link of unknown type, shows no chevron and no body.
  const hasBody = Boolean(message || linkKind);
  return (
    <View testID={testID} style={[styles.banner, { backgroundColor: ground }, style]}>
      <Touchable
        onPress={toggle}
        aria-label={accessibilityLabel ?? title}
        aria-expanded={isOpen}
        style={styles.heading}
      >
        <SvgIcon name={icon} size="lg" iconColour={colour} />
        <ThemedText fontWeight="bold" style={styles.title}>
          {title}
        </ThemedText>
        {hasBody && <SvgIcon name={isOpen ? 'ChevronUp' : 'ChevronDown'} size="sm" iconColour={colour} />}
      </Touchable>
      {isOpen && hasBody && (
        <View style={styles.body}>
          {message ? <ThemedText regular>{message}</ThemedText> : null}
          {link && linkKind ? (
            <Touchable
              role="link"
              aria-label={linkKind.text}
              onPress={() => void linkKind.open(link.value).catch(() => undefined)}
              style={styles.link}
            >
              <ThemedText color={colour} fontWeight="bold" underline>
                {linkKind.text}
              </ThemedText>
            </Touchable>
          ) : null}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { paddingHorizontal: theme.space.med, paddingVertical: theme.space.xxs },
  heading: {
    minHeight: theme.touchTarget,
    paddingVertical: theme.space.xxs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
  },
  title: { flex: 1 },
  body: { paddingLeft: theme.iconSizes.lg + theme.space.sm, paddingBottom: theme.space.xs },
  link: { minHeight: theme.touchTarget, justifyContent: 'center', alignSelf: 'flex-start' },
});
