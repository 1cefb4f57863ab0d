/*
 * Lets the user pick a drink by name from a sectioned list or through a search. The search text is
 * local state and is turned into sections by useDrinks, while the choice goes into the surrounding
 * form. Choosing a drink first hands the old and new codes to the follow-up logic, then stores the
 * coding and opens the quantity page.
 */
import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { SectionList, StyleSheet, View } from 'react-native';
import { type CodedOption, codingOf, selectAllDrinks, selectSuggestedDrinks } from '@/i18n/texts/drinkTables';
import { useFollowUps } from '@/modules/NoteTaking/useFollowUps';
import { NavigationService } from '@/navigation/navigationService';
import { withProfiler } from '@/services/vendors/withProfiler';
import { SearchNews } from '@/modules/SearchNews/SearchNews';
import { SearchInput } from '@/ui/fields/SearchInput';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { EmptyState } from '@/ui/page/EmptyState';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { searchFor } from '@/utils/inPlainLetters';
import { type FluidIntakeFormValues, FluidIntakeScreen } from './fluidForm';

/** The common drinks and all of them, or those whose name holds the words. */
function useDrinks(searchText: string) {
  // The drinks are read for the current language on each render, so the names searched are the
  // names displayed.
  const { t, i18n } = useTranslation();
  const all = selectAllDrinks(i18n.language);
  // Text made of spaces alone counts as no search and keeps the full lists.
  if (!searchText.trim()) {
    // A drink may stand in both sections. That causes no key clash, because SectionList puts the
    // section's own key or index in front of the item key.
    return [
      { title: t('wellbeing_report.fluid_intake.common_drinks'), data: selectSuggestedDrinks(i18n.language) },
      { title: t('wellbeing_report.fluid_intake.all_drinks'), data: all },
    ];
  }
  // The matcher is built once per search text and then applied to each name.
  const isWanted = searchFor(searchText);
  const data = all.filter(({ display }) => isWanted(display));
  // No hits must give no section at all: SectionList counts a section's header and footer as rows,
  // so a section with empty data would keep ListEmptyComponent from showing. The empty title makes
  // renderSectionHeader leave out the heading over the hits.
  return data.length ? [{ title: '', data }] : [];
}

function TypeSelection() {
  const { t } = useTranslation();
  const { getValues, setValue } = useFormContext<FluidIntakeFormValues>();
  // These are the answers that depend on the drink: volume, size, the wish for a note and the note
  // itself. Route and observation are left out, as they are asked before the drink. A new field
  // that depends on the drink belongs in this list.
  const follow = useFollowUps('volume_ml', 'chosen_size', 'wants_note', 'note');
  const [searchText, setSearchText] = useState('');
  // During a search there is at most one section, so the length of the first one is the number of
  // hits passed to SearchNews, and 0 when there is none.
  const sections = useDrinks(searchText);
  const choose = (drink: CodedOption) => {
    // Must run before setValue, since the previous code is read from the form and would otherwise
    // already be the new one. On the first choice the previous code is passed as an empty string.
    follow(getValues('fluid_coding')?.code ?? '', drink.code);
    setValue('fluid_coding', codingOf(drink));
    NavigationService.navigate(FluidIntakeScreen.FLUID_QUANTITY);
  };
  return (
    <PageContainer>
      <SectionList
        sections={sections}
        keyExtractor={({ code }) => code}
        keyboardShouldPersistTaps="handled"
        stickySectionHeadersEnabled={false}
        ListHeaderComponent={
          <View>
            <PageHeading showActiveVisitInfo title={t('wellbeing_report.fluid_intake.type')} />
            <SearchInput
              searchText={searchText}
              onTextChange={setSearchText}
              placeholder={t('wellbeing_report.fluid_intake.search_placeholder')}
              style={styles.search}
            />
            <SearchNews searchText={searchText} count={sections[0]?.data.length ?? 0} />
          </View>
        }
        renderSectionHeader={({ section }) =>
          section.title ? (
            <ThemedText role="heading" fontWeight="bold" color="darkGray" style={styles.heading}>
              {section.title}
            </ThemedText>
          ) : null
        }
        renderItem={({ item }) => (
          <PressableListItem
            accessibilityLabel={t('spoken.search_result', { name: item.display })}
            label={item.display}
            onPress={() => choose(item)}
          />
        )}
        ListEmptyComponent={
          <EmptyState
            testID="no-results-placeholder-title"
            title={t('wellbeing_report.fluid_intake.no_drinks_found')}
            subtitle={t('wellbeing_report.fluid_intake.check_spelling')}
          />
        }
      />
    </PageContainer>
  );
}

export const FluidTypeSelection = withProfiler(TypeSelection, { name: 'FluidTypeSelection' });

const styles = StyleSheet.create({
  search: { marginHorizontal: theme.space.med },
  heading: { marginTop: 20, marginBottom: theme.space.xs, marginHorizontal: theme.space.med },
});
