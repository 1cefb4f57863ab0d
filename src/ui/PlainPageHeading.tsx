/*
 * Draws a page's title and subtitle, each given as a plain string or as a ready element. Both pass
 * through one helper, which decides whether the line's text style and test id apply. The caller's
 * style is put last on the surrounding block.
 */
import { cloneElement, isValidElement, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Asterisk } from './Asterisk';
import type { I18nTextProps } from './I18nText';
import type { KitProps } from './kitProps';
import { resolveSpace, theme, type Space } from './theme';
import { ThemedText, type ThemedTextProps } from './ThemedText';

export interface PlainPageHeadingProps extends KitProps {
  title?: string | ReactElement;
  subtitle?: string | ReactElement;
  borderBottomWidth?: number;
  bottomPadding?: Space;
  displayAsterisk?: boolean;
}

/**
 * Judges by the props alone, not by the component: any element with a non-empty i18n prop counts
 * as translated.
 */
const isTranslated = (content: ReactElement): content is ReactElement<I18nTextProps> =>
  Boolean((content.props as I18nTextProps).i18n);

/** A text in the line's own style; a translated text takes that style on, any other element is drawn as it is. */
function line(content: string | ReactElement, testIDStart: string, style: ThemedTextProps) {
  // The whole text becomes part of the test id: the title "Visits" gives
  // "page-heading-title-Visits".
  if (!isValidElement(content)) {
    return (
      <ThemedText testID={testIDStart + content} {...style}>
        {content}
      </ThemedText>
    );
  }
  if (!isTranslated(content)) return content;
  // The element's own props are spread again at the end, so they win over the line's style and
  // test id. A style prop of its own replaces the line's style; the two are not merged.
  return cloneElement(content, { testID: testIDStart + content.props.i18n, ...style, ...content.props });
}

export function PlainPageHeading({
  title,
  subtitle,
  borderBottomWidth = 0,
  bottomPadding = 'med',
  displayAsterisk = false,
  style,
  ...rest
}: PlainPageHeadingProps) {
  // paddingBottom overrides the block's general padding on that side alone. An empty title drops
  // its whole row, so the asterisk does not show either, even when asked for.
  return (
    <View
      {...rest}
      style={[styles.block, { borderBottomWidth, paddingBottom: resolveSpace(bottomPadding) }, style]}
    >
      {title ? (
        <View style={styles.title}>
          {line(title, 'page-heading-title-', {
            role: 'heading',
            fontSize: 'h5',
            fontWeight: 'bold',
            style: styles.text,
          })}
          {displayAsterisk ? <Asterisk /> : null}
        </View>
      ) : null}
      {subtitle ? line(subtitle, 'page-heading-subtitle-', { regular: true, color: 'darkGray' }) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    padding: theme.space.med,
    gap: theme.space.xxs,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lightGray,
  },
  title: { flexDirection: 'row' },
  text: { flexShrink: 1 },
});
