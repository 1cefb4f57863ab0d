/*
 * Gives the profile's sections their common look: a card with a translated heading and evenly
 * spaced content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TranslationKey } from '@/i18n/i18n';
import { Card } from '@/ui/lists/Card';
import { I18nText } from '@/ui/text/I18nText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

/** A part of the page, on a card of its own. */
export const ProfileSection = ({ title, children }: { title: TranslationKey; children: ReactNode }) => (
  <Card style={styles.section}>
    <I18nText i18n={title} role="heading" fontSize="h5" fontWeight="bold" />
    {children}
  </Card>
);

/**
 * The label is a translation key, but the text is shown as it comes, so callers translate it
 * themselves where needed.
 */
export const LabelledText = ({ label, text }: { label: TranslationKey; text: string }) => (
  <View>
    <I18nText i18n={label} fontSize="medium" color="darkGray" regular />
    <ThemedText>{text}</ThemedText>
  </View>
);

/**
 * The gap does the spacing, so children need no margins, and a child that renders nothing leaves
 * no hole.
 */
const styles = StyleSheet.create({ section: { gap: theme.space.sm } });
