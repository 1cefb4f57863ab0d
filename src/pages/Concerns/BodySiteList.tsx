/*
 * Offers places on the body as rows and opens the picker's areas screen for the one tapped. The
 * search text becomes a test on translated names, which is run over the sites first and over the
 * views when no site is left. The rows are therefore all sites or all views, and both kinds go
 * through open, which works out the view to show.
 */
import { createElement, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BodyMapViewType as View, BodySiteType as Site } from '@/domain/bodySites';
import { bodyMapTextKey, bodySites, getViewAndSubviewForBodySite, isView } from '@/i18n/texts/bodyMap';
import { NavigationService } from '@/navigation/navigationService';
import { bodyMapViewsIcons } from '@/ui/BodyMap/bodyMapViewIcons';
import { SearchNews } from '@/modules/SearchNews/SearchNews';
import { SearchInput } from '@/ui/fields/SearchInput';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { FormScrollView } from '@/ui/page/FormScrollView';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { theme } from '@/ui/theme';
import { searchFor } from '@/utils/inPlainLetters';
import { PickerScreen } from './concernForm';

/**
 * The order here is the order of the rows, since filtering keeps it.
 */
const bodyMapViewsShortcuts: View[] = [
  View.FRONT_VIEW,
  View.BACK_VIEW,
  View.FACE,
  View.BREAST_AND_ARMPITS,
  View.FRONT_PELVIS,
  View.BACK_PELVIS,
  View.LEFT_HAND,
  View.RIGHT_HAND,
  View.LEFT_FOOT,
  View.RIGHT_FOOT,
];

/** No view shows them. */
const bodySiteTypesOmittedFromSearch: Site[] = [
  Site.FACE,
  Site.CHEST_AND_ARMPITS,
  Site.FRONT_PELVIS,
  Site.BACK_PELVIS,
];
/**
 * Worked out once when the module loads, as neither list depends on the language; names are
 * translated later, when the search runs.
 */
const searchedSites = bodySites
  .map(({ id }) => id)
  .filter((id) => !bodySiteTypesOmittedFromSearch.includes(id));

/**
 * The areas screen needs a view in either case. A view is passed as it is, without a site; for a
 * site the view is looked up, and the site goes along with it.
 */
const open = (id: Site | View) => {
  const place = isView(id) ? { view: id } : { ...getViewAndSubviewForBodySite(id), site: id };
  NavigationService.navigate(PickerScreen.BODY_SITE_AREAS, place);
};

/** The sites whose name holds the words; where there is none, the views: the face, for one, is a view and no site. */
export function BodySiteList() {
  const { t } = useTranslation();
  const [searchText, setSearchText] = useState('');
  // A test for one name, made anew from the current text on each render.
  const isFound = searchFor(searchText);
  // Tests the same translated text that the row shows as its label, so the carer searches in the
  // language on screen.
  const isWanted = (id: Site | View) => isFound(t(bodyMapTextKey(id)));
  // Spaces alone count as no search. Without the trim they could bring up sites before a word was
  // typed.
  const sites = searchText.trim() ? searchedSites.filter(isWanted) : [];
  // An empty list of sites has two causes, a blank search or one that no site matches, and both
  // lead to the views. These pass the same test, so a word that fits neither kind leaves no rows
  // and a count of 0.
  const rows = sites.length ? sites : bodyMapViewsShortcuts.filter(isWanted);
  return (
    <PageContainer>
      <FormScrollView hasHeader>
        <PageHeading title={t('wellbeing_report.add_body_map.concern_location')} />
        <SearchInput
          searchText={searchText}
          onTextChange={setSearchText}
          placeholder={t('wellbeing_report.add_body_map.search_body_site')}
          style={styles.search}
        />
        <SearchNews searchText={searchText} count={rows.length} />
        {rows.map((id) => {
          const label = t(bodyMapTextKey(id));
          // For a site this is false, and the row then gets no icon.
          const icon = isView(id) && bodyMapViewsIcons[id];
          return (
            <PressableListItem
              key={id}
              testID={`site-button-${id}`}
              accessibilityLabel={t('wellbeing_report.select_body_view_label', { viewName: label })}
              iconComponent={icon && createElement(icon)}
              label={label}
              onPress={() => open(id)}
            />
          );
        })}
      </FormScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  search: { marginHorizontal: theme.space.med, marginBottom: theme.space.med },
});
