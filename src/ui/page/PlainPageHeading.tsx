import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { IconDisc } from '@/ui/drawings/IconDisc';
import type { KitProps } from '@/ui/kitProps';
import { useTitleSize } from '@/ui/screen/useTitleSize';
import { Asterisk } from '@/ui/text/Asterisk';
import type { I18nTextProps } from '@/ui/text/I18nText';
import { ThemedText, type ThemedTextProps } from '@/ui/text/ThemedText';
import { resolveSpace, theme, type Space } from '@/ui/theme';
import { usePageTitle } from '@/ui/touch/pageFocus';
import { HeadSheet } from './HeadSheet';

export interface PlainPageHeadingProps extends KitProps {
  title?: string | ReactElement;
  /** What is read out in its place, where pages that follow each other have the same. */
  spokenTitle?: string;
  /** Null where not even the usual one of the active visit is to show. */
  subtitle?: string | ReactElement | null;
  bottomPadding?: Space;
  /** Behind a title that is a plain text: an answer is required. */
  displayAsterisk?: boolean;
  /** Above the title, on the same sheet. */
  above?: ReactNode;
  /**
   * For a page with one question and up to six answers: the heading fills the page, so that the question stands right
   * above its answers. The icon, of `iconPaths` or the like,
   * fills the gap where there is one.
   */
  question?: { icon?: string; picture?: ReactNode };
}

const isTranslated = (content: ReactElement): content is ReactElement<I18nTextProps> =>
  Boolean((content.props as I18nTextProps).i18n);

/** A text in the line's own style; a translated text takes that style on, any other element is drawn as it is. */
function line(
  content: string | ReactElement,
  testIDStart: string,
  style: ThemedTextProps,
  end: ReactNode = null,
) {
  if (!isValidElement(content)) {
    return (
      <ThemedText testID={testIDStart + content} {...style}>
        {content}
        {end}
      </ThemedText>
    );
  }
  if (!isTranslated(content)) return content;
  return cloneElement(content, { testID: testIDStart + content.props.i18n, ...style, ...content.props });
}

/** Lower windows, or larger texts, leave no gap to fill. */
const hasGap = ({ height, fontScale }: { height: number; fontScale: number }) =>
  height >= 700 && fontScale <= 1.2;

/** The white sheet that hangs from the top of a page: where the carer is. */
export function PlainPageHeading({
  title,
  spokenTitle,
  subtitle,
  bottomPadding,
  displayAsterisk = false,
  above,
  question,
  style,
  ...rest
}: PlainPageHeadingProps) {
  const titleSize = useTitleSize();
  const titleRef = usePageTitle();
  const window = useWindowDimensions();
  const hasPicture = hasGap(window);
  return (
    <HeadSheet
      {...rest}
      style={[
        styles.texts,
        question && styles.question,
        bottomPadding !== undefined && { paddingBottom: resolveSpace(bottomPadding) },
        style,
      ]}
    >
      {above}
      {question ? (
        <View style={styles.gap}>
          {question.icon && hasPicture ? <IconDisc path={question.icon} size="page" /> : null}
          {question.picture}
        </View>
      ) : null}
      {title
        ? line(
            title,
            'page-heading-title-',
            {
              ref: titleRef,
              room: window.width - 2 * theme.space.med,
              accessible: true,
              role: 'heading',
              'aria-label': spokenTitle,
              fontSize: titleSize,
              fontWeight: 'bold',
              color: theme.neutral[5],
            },
            displayAsterisk ? <Asterisk fontSize={titleSize} /> : null,
          )
        : null}
      {subtitle ? line(subtitle, 'page-heading-subtitle-', { regular: true, color: 'darkGray' }) : null}
    </HeadSheet>
  );
}

const styles = StyleSheet.create({
  texts: { gap: theme.space.xxs },
  question: { flexGrow: 1 },
  gap: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
