/*
 * Shows the sections as a row of tabs that scrolls sideways and keeps the open one in view. The
 * parent holds the choice: a press only reports the section, and the new openSection comes back as
 * a prop. Each tab notes where it starts once it is laid out, and the bar scrolls to that place
 * both when the choice changes and when the open tab is measured.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { sectionTitles, type SectionKeys } from './aboutMe';

interface Props {
  sections: readonly SectionKeys[];
  openSection: SectionKeys;
  onClick(section: SectionKeys): void;
}

/** The tabs, more than a phone is wide: the open one comes into sight by itself. */
export function SectionNav({ sections, openSection, onClick }: Props) {
  const { t } = useTranslation();
  const bar = useRef<ScrollView>(null);
  // Left edge of each tab within the bar, filled by onLayout. Kept in a ref because a new
  // measurement needs no new drawing.
  const starts = useRef<Partial<Record<SectionKeys, number>>>({});
  // Stops a little short of the tab, so that the end of the one before it shows there is more to
  // the left. A tab not yet measured counts as starting at 0.
  const show = (section: SectionKeys) =>
    bar.current?.scrollTo({ x: (starts.current[section] ?? 0) - theme.space.xl, animated: false });
  useEffect(() => show(openSection), [openSection]);
  return (
    <ScrollView ref={bar} horizontal showsHorizontalScrollIndicator={false}>
      <View role="tablist" style={styles.bar}>
        {sections.map((section) => {
          const title = t(sectionTitles[section]);
          const isOpen = section === openSection;
          return (
            <Touchable
              key={section}
              role="tab"
              aria-selected={isOpen}
              aria-label={t('spoken.about_me', { name: title })}
              onPress={() => onClick(section)}
              onLayout={({ nativeEvent }) => {
                starts.current[section] = nativeEvent.layout.x;
                // A change of section scrolls by the effect, but a tab that is open from the start
                // has its place only now. The same goes when its place shifts, say after its
                // neighbours' titles change width.
                if (isOpen) show(section);
              }}
              style={[styles.tab, isOpen && styles.open]}
            >
              <ThemedText fontWeight="bold" textAlign="center" color="darkPurple">
                {title}
              </ThemedText>
            </Touchable>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: theme.space.lg, paddingHorizontal: theme.space.med },
  tab: {
    minHeight: theme.touchTarget,
    justifyContent: 'center',
    borderColor: 'transparent',
    borderBottomWidth: 3,
  },
  open: { borderColor: theme.colors.darkPurple },
});
