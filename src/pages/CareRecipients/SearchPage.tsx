import { startTransition, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { AgencyPermissions } from '@/domain/permissions';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getCaregivers } from '@/state/caregivers/caregiversSelectors';
import { getAllRecipients } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';
import { Mascot } from '@/ui/drawings/Mascot';
import { SearchInput } from '@/ui/fields/SearchInput';
import { EmptyState } from '@/ui/page/EmptyState';
import { HeadSheet } from '@/ui/page/HeadSheet';
import { PageContainer } from '@/ui/page/PageContainer';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { theme } from '@/ui/theme';
import { searchPeople } from './searchPeople';
import { SearchResults, type Found } from './SearchResults';

const nobody: Found = { searchText: '', careRecipients: [], caregivers: [] };

/** Finds clients by name and, for those who manage carers, carers too. */
function SearchPage() {
  const { t } = useTranslation();
  const { getState } = useStore<RootState>();
  const managesCaregivers = !!useHasPermission(AgencyPermissions.CAREGIVERS_MANAGE);
  const [searchText, setSearchText] = useState('');
  const [found, setFound] = useState(nobody);
  useScreenView('View Search Page - Navigation', () => ({}));

  const search = (text: string) => {
    setSearchText(text);
    // The letters show first, whoever they find.
    startTransition(() =>
      setFound({
        searchText: text,
        careRecipients: searchPeople(getAllRecipients(getState()), text),
        caregivers: managesCaregivers ? searchPeople(getCaregivers(getState()), text) : [],
      }),
    );
  };

  const placeholder = 'search_page.no_results_placeholder';
  const whom = managesCaregivers ? 'search_for_caregiver_or_client' : 'search_for_client';
  return (
    <PageContainer>
      <HeadSheet>
        <SearchInput autoFocus searchText={searchText} onTextChange={search} />
      </HeadSheet>
      {found.careRecipients.length || found.caregivers.length ? (
        <SearchResults careRecipients={found.careRecipients} caregivers={found.caregivers} />
      ) : (
        <ReadingScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.nobody}>
          <EmptyState
            image={<Mascot mood={found.searchText ? 'think' : 'up'} />}
            title={
              found.searchText
                ? t(`${placeholder}.could_not_find_results`, { searchText: found.searchText })
                : t(`${placeholder}.find_reports`)
            }
            subtitle={t(`${placeholder}.${found.searchText ? 'check_spelling' : whom}`)}
          />
        </ReadingScrollView>
      )}
    </PageContainer>
  );
}

export default withProfiler(SearchPage, { name: 'SearchPage' });

const styles = StyleSheet.create({
  nobody: { flexGrow: 1, paddingBottom: theme.space.xxl },
});
