import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TranslationKey } from '@/i18n/i18n';
import { I18nText } from '@/ui/I18nText';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

/** A part of the page, below a rule. */
export const ProfileSection = ({ title, children }: { title?: TranslationKey; children: ReactNode }) => (
  <View style={[styles.section, !title && styles.untitled]}>
    {title ? <I18nText i18n={title} role="heading" fontSize="h5" fontWeight="bold" /> : null}
    {children}
  </View>
);

export const LabelledText = ({ label, text }: { label: TranslationKey; text: string }) => (
  <View>
    <I18nText i18n={label} fontSize="medium" color="darkGray" regular />
    <ThemedText>{text}</ThemedText>
  </View>
);

const styles = StyleSheet.create({
  section: {
    paddingHorizontal: theme.space.med,
    paddingVertical: theme.space.lg,
    gap: theme.space.sm,
    borderColor: theme.colors.lightGray,
    borderTopWidth: theme.borderWidths.default,
  },
  untitled: { paddingVertical: theme.space.xs },
});
