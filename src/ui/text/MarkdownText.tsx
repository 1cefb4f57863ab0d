import { Fragment, type ReactNode } from 'react';
import { StyleSheet, Text, View, type TextStyle } from 'react-native';
import { Renderer, useMarkdown, type MarkedStyles } from 'react-native-marked';
import { isWebsite, openUrl } from '@/services/phone/openUrl';
import { theme } from '@/ui/theme';
import { ThemedText } from './ThemedText';

const { fonts, fontSizes, lineHeights, colors, space } = theme;

const face = (fontFamily: string, size: 'p' | 'h5' | 'h4' = 'p'): TextStyle => ({
  fontFamily,
  // The face is heavy enough by itself.
  fontWeight: 'normal',
  fontSize: fontSizes[size],
  lineHeight: lineHeights[size],
  color: colors.charcoal,
});
const heading = (size: 'h5' | 'h4'): TextStyle => ({
  ...face(fonts.fontCircularStdBold, size),
  color: theme.neutral[5],
  marginVertical: space.xxs,
  paddingBottom: 0,
  borderBottomWidth: 0,
});

const styles: MarkedStyles = {
  text: face(fonts.fontCircularStdBook),
  li: face(fonts.fontCircularStdBook),
  em: face(fonts.fontCircularStdBook),
  strong: face(fonts.fontCircularStdBold),
  paragraph: { paddingVertical: space.xxs },
  h1: heading('h4'),
  h2: heading('h5'),
  h3: heading('h5'),
  hr: { borderBottomColor: colors.lightPurple, marginVertical: space.sm },
};

/** Texts come from outside: a picture in them is not fetched, only named. */
class TextRenderer extends Renderer {
  override heading(text: string | ReactNode[], style?: TextStyle) {
    return (
      <Text key={this.getKey()} role="heading" style={style}>
        {text}
      </Text>
    );
  }
  override link(children: string | ReactNode[], href: string) {
    if (!isWebsite(href)) return this.text(children, styles.text);
    return (
      <ThemedText key={this.getKey()} color={theme.brand[4]} fontWeight="bold" onPress={() => openUrl(href)}>
        {children}
      </ThemedText>
    );
  }
  override image(_address: string, alt = '') {
    return this.text(alt, styles.text);
  }
}

const renderer = new TextRenderer();

/** Markdown in the app's own type. */
export function MarkdownText({ children }: { children: string }) {
  // The renderer shows this one by its name. Alone in its line it keeps two parts apart, as their own margins do.
  const text = children.replace(/^[ \t]*&nbsp;[ \t]*$/gm, '').replaceAll('&nbsp;', '\u00a0');
  const parts = useMarkdown(text, { colorScheme: 'light', styles, renderer });
  return (
    <View style={frame.column}>
      {parts.map((part, index) => (
        <Fragment key={index}>{part}</Fragment>
      ))}
    </View>
  );
}

const frame = StyleSheet.create({ column: { alignSelf: 'stretch' } });
