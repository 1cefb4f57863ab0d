/*
 * Lets a carer choose a body site by tapping a drawing, then goes on to describe it. A tap on a
 * region that is itself a view opens that view as a further page; a tap on a site selects it here.
 * The selection lives in this component until Next hands it to the description page, while sites
 * already in the form are only read, to mark them on the drawing. Subview, site and "select all"
 * are changed together, so that they never contradict each other.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyMapViewType } from '@/domain/bodySites';
import { bodyMapTextKey, bodyMapViews, isView, isWholeBodySite, subviewsOf } from '@/i18n/texts/bodyMap';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { BodyMapSVG } from '@/ui/BodyMap/BodyMapSVG';
import type { RegionId } from '@/ui/BodyMap/interaction';
import { Button } from '@/ui/buttons/Button';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { PageTitle } from '@/ui/text/PageTitle';
import { theme } from '@/ui/theme';
import { useAnnouncement } from '@/ui/touch/useAnnouncement';
import { ConcernScreen, type ConcernValues, PickerScreen } from './concernForm';
import { makeUseInteraction } from './siteHighlight';
import { SubViewButtons } from './SubViewButtons';

/** One view of the body, on which the site is tapped. */
export function BodySiteAreas() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { view, subview, site } = useRoute<PageRoute<'BodySiteAreas'>>().params;
  // Read from the surrounding form, so the page has to be drawn inside its provider. Before
  // anything is added it counts as an empty list.
  const addedSites = useWatch<ConcernValues, 'body_sites'>({ name: 'body_sites' }) ?? [];
  const subviews = subviewsOf(view);
  // The route's values only set the start; later changes are kept in state. A view without
  // subviews leaves this undefined, and the view itself is then used for the title.
  const [selectedSubView, setSelectedSubView] = useState(subview ?? subviews[0]);
  const [selectedSite, setSelectedSite] = useState(site);
  // Whoever looked up a whole hand or foot sees it lit.
  const [selectAll, setSelectAll] = useState(() => !!site && isWholeBodySite(site, view));

  const onSiteClicked = (region: RegionId) => {
    // The second half of a double tap: the first has opened a view above this one.
    if (!navigation.isFocused()) return;
    // Regions are of two sorts: those that lead to a closer view and those that are sites.
    if (isView(region)) {
      // On top, so that the way back leads here.
      const params = { screen: PickerScreen.BODY_SITE_AREAS, params: { view: region } };
      NavigationService.push(ConcernScreen.LOCATE_BODY_SITE, params);
      return;
    }
    // A single site replaces the whole hand or foot, so the switch for all of it goes off as well.
    setSelectedSite(region);
    setSelectAll(false);
  };
  const toggleSelectAll = () => {
    const record = bodyMapViews[view];
    // Switching on selects the site that stands for the whole, where the view has one; switching
    // off selects nothing. With nothing selected, Next stays disabled.
    setSelectedSite(!selectAll && 'whole_body_site' in record ? record.whole_body_site : undefined);
    setSelectAll(!selectAll);
  };

  const isWholeBody = view === BodyMapViewType.FRONT_VIEW || view === BodyMapViewType.BACK_VIEW;
  // The drawing can't say which of its sites is chosen.
  useAnnouncement(selectedSite && t(bodyMapTextKey(selectedSite)));
  // The title names the subview, or else the view, and then the site once there is one, joined by
  // " / ".
  const names = [selectedSubView ?? view, selectedSite].filter((id) => id !== undefined);
  return (
    <PageContainer>
      <ScrollView contentContainerStyle={styles.page}>
        <PageHeading
          title={
            <PageTitle aria-live="polite">{names.map((id) => t(bodyMapTextKey(id))).join(' / ')}</PageTitle>
          }
        />
        {subviews.length ? (
          <SubViewButtons
            subviews={subviews}
            selected={selectedSubView}
            onSelect={(chosen) => {
              setSelectedSubView(chosen);
              // A single site was picked on the subview just left and might not be on the new one.
              // The whole hand or foot is the same from either side and stays.
              if (!selectAll) setSelectedSite(undefined);
            }}
            selectAll={selectAll}
            onSelectAll={toggleSelectAll}
          />
        ) : null}
        <View style={[styles.drawing, isWholeBody && styles.wholeBody]}>
          <BodyMapSVG
            selectedView={view}
            selectedSubView={selectedSubView}
            svgWrapperProps={{ style: styles.canvas }}
            useInteraction={makeUseInteraction({
              selectedSite,
              selectAll,
              selectedSites: addedSites,
              onSiteClicked,
            })}
          />
        </View>
      </ScrollView>
      <Button
        primary
        floating
        testID="Next"
        text={t('wellbeing_report.add_body_map.next')}
        accessibilityLabel={t('wellbeing_report.add_body_map.next_button.accessibility_label')}
        disabled={!selectedSite}
        clickHandler={() =>
          selectedSite &&
          void NavigationService.navigate(PickerScreen.BODY_SITE_DESCRIPTION, { view, selectedSite })
        }
      />
    </PageContainer>
  );
}

/**
 * The canvas is laid over its box and gives it no height. That comes from growing into the free
 * space of the page, with a minimum for small screens, and the whole body gets a higher one. The
 * bottom margin keeps the floating button off the drawing.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  // As high as the page leaves it, and never so low that a finger misses the sites.
  drawing: {
    flexGrow: 1,
    minHeight: 280,
    marginHorizontal: theme.space.med,
    marginBottom: theme.space.ctaHeight + theme.space.xl,
  },
  wholeBody: { minHeight: 400 },
  canvas: { position: 'absolute', width: '100%', height: '100%' },
});
