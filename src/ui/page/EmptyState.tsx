/*
 * Stacks an optional spinner, picture, title, subtitle and further content in one centred column.
 * Each part is drawn only when its prop is truthy, so an empty text takes no room and no gap.
 * Loading adds the spinner above the rest and replaces nothing.
 */
import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import type { KitProps } from '@/ui/kitProps';
import { PageTitle } from '@/ui/text/PageTitle';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

export interface EmptyStateProps extends KitProps {
  /**
   * A ready element is drawn as it is, at its own size; a source is fitted whole into the square
   * of the image style.
   */
  image?: ImageSourcePropType | ReactElement;
  title?: string;
  subtitle?: string;
  loading?: boolean;
  children?: ReactNode;
}

export function EmptyState({
  image,
  title,
  subtitle,
  loading = false,
  children,
  style,
  ...rest
}: EmptyStateProps) {
  // The picture is hidden from screen readers, so what it says must also stand in the title or
  // subtitle.
  return (
    <View {...rest} style={[styles.column, style]}>
      {loading ? <LoadingIndicator size="large" color="darkPurple" /> : null}
      {image ? (
        <View aria-hidden>
          {isValidElement(image) ? image : <Image source={image} style={styles.image} resizeMode="contain" />}
        </View>
      ) : null}
      {title ? <PageTitle textAlign="center">{title}</PageTitle> : null}
      {subtitle ? (
        <ThemedText regular color="darkGray" textAlign="center">
          {subtitle}
        </ThemedText>
      ) : null}
      {children ? <View style={styles.more}>{children}</View> : null}
    </View>
  );
}

/**
 * The caller's style is applied after the column's and can override it.
 */
const styles = StyleSheet.create({
  // In the middle of the room that is left, where the page gives it any.
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.xs,
    padding: theme.space.lg,
  },
  more: { alignSelf: 'stretch', alignItems: 'center', marginTop: theme.space.sm, gap: theme.space.sm },
  image: { width: theme.imageSizes.xl, height: theme.imageSizes.xl },
});
