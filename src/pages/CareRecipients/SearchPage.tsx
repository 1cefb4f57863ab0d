/*
 * Searches the people already in the store while somebody types. The typed text goes straight to
 * the field, and a deferred copy of it drives the search, the results and the texts for an empty
 * page. Results replace the empty state as soon as either list has somebody in it.
 */
import { useDeferredValue, useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AgencyPermissions } from '@/domain/permissions';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getCaregivers } from '@/state/caregivers/caregiversSelectors';
import { getAllRecipients } from '@/state/careRecipients/careRecipientsSelectors';
import { Mascot } from '@/ui/drawings/Mascot';
import { SearchInput } from '@/ui/fields/SearchInput';
import { EmptyState } from '@/ui/page/EmptyState';
import { HeadSheet } from '@/ui/page/HeadSheet';
import { PageContainer } from '@/ui/page/PageContainer';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { theme } from '@/ui/theme';
import { searchPeople } from './searchPeople';
import { SearchResults } from './SearchResults';

/** Finds clients by name and, for those who manage carers, carers too. */
function SearchPage() {
  const { t } = useTranslation();
  // Decides both whether carers are searched and what the hint on the empty page promises.
  const managesCaregivers = !!useHasPermission(AgencyPermissions.CAREGIVERS_MANAGE);
  const [searchText, setSearchText] = useState('');
  // The letters show first, whoever they find.
  const soughtText = useDeferredValue(searchText);
  const allRecipients = useSelector(getAllRecipients);
  const allCaregivers = useSelector(getCaregivers);
  // Right after a keystroke the deferred text is still the old one, so the same array comes back
  // and the memoised results are not drawn again. They follow in a later, less urgent drawing.
  const careRecipients = useMemo(() => searchPeople(allRecipients, soughtText), [allRecipients, soughtText]);
  // Without the permission the list stays empty, whatever the store holds. Memoising keeps that
  // empty array the same one too, or the results would redraw at every letter.
  const caregivers = useMemo(
    () => (managesCaregivers ? searchPeople(allCaregivers, soughtText) : []),
    [managesCaregivers, allCaregivers, soughtText],
  );
  useScreenView('View Search Page - Navigation', () => ({}));

  const placeholder = 'search_page.no_results_placeholder';
  const whom = managesCaregivers ? 'search_for_caregiver_or_client' : 'search_for_client';
  // The empty page speaks of the deferred text, so the words it says were not found are those that
  // were really searched.
  return (
    <PageContainer>
      <HeadSheet>
        <SearchInput autoFocus searchText={searchText} onTextChange={setSearchText} />
      </HeadSheet>
      {careRecipients.length || caregivers.length ? (
        <SearchResults careRecipients={careRecipients} caregivers={caregivers} />
      ) : (
        <ReadingScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.nobody}>
          <EmptyState
            image={<Mascot mood={soughtText ? 'think' : 'up'} />}
            title={
              soughtText
                ? t(`${placeholder}.could_not_find_results`, { searchText: soughtText })
                : t(`${placeholder}.find_reports`)
            }
            subtitle={t(`${placeholder}.${soughtText ? 'check_spelling' : whom}`)}
          />
        </ReadingScrollView>
      )}
    </PageContainer>
  );
}

export default withProfiler(SearchPage, { name: 'SearchPage' });

/**
 * Lets the empty state fill the height that is left, even when its content is shorter.
 */
const styles = StyleSheet.create({
  nobody: { flexGrow: 1, paddingBottom: theme.space.xxl },
});
