/*
 * Draws a titled box of text or other content, with a row of links under it. When `closable`, it
 * puts a dismiss link of its own before the caller's actions, and that link hides the box through
 * local state. Nothing is stored or reported, so a newly mounted box is visible again.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { LinkButton } from '@/ui/buttons/LinkButton';
import type { KitProps } from '@/ui/kitProps';
import { Heading } from '@/ui/text/Heading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

export interface CalloutProps extends KitProps {
  title: string;
  content: ReactNode;
  /** Offers to hide the box for as long as the page shows it. */
  closable?: boolean;
  danger?: boolean;
  /**
   * `text` is also the React key of its link, so no two may read the same.
   */
  actions?: readonly { text: string; onSelect(): void }[];
}

export function Callout({
  title,
  content,
  closable = false,
  danger = false,
  actions = [],
  accessibilityLabel,
  testID,
  style,
}: CalloutProps) {
  const [isHidden, setIsHidden] = useState(false);
  const { t } = useTranslation();
  // Has to stay below the hooks: React needs them called in the same order at every drawing, also
  // when the box is hidden.
  if (isHidden) return null;
  const dismiss = { text: t('callout.dismiss'), onSelect: () => setIsHidden(true) };
  const links = closable ? [dismiss, ...actions] : actions;
  return (
    <View
      testID={testID}
      aria-label={accessibilityLabel}
      style={[styles.box, danger && styles.danger, style]}
    >
      <Heading fontSize="h5">{title}</Heading>
      {typeof content === 'string' ? <ThemedText regular>{content}</ThemedText> : content}
      {links.length > 0 && (
        <View style={styles.links}>
          {links.map(({ text, onSelect }) => (
            <LinkButton key={text} text={text} color="darkestPurple" clickHandler={onSelect} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The negative margin under `links` takes back part of the box's padding, so the last line of
 * links does not leave too wide an edge.
 */
const styles = StyleSheet.create({
  box: {
    padding: theme.space.med,
    gap: theme.space.xs,
    borderRadius: theme.radii.card,
    backgroundColor: theme.brand[0],
  },
  danger: { backgroundColor: theme.colors.lightRed },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.space.lg, marginBottom: -theme.space.xs },
});
