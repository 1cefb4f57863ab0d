/*
 * Shows the body sites entered in the concern form, lets the carer remove them and leads either to
 * the picker or onwards. The list is watched in the form, so an entry stored by the picker or
 * removed here redraws the heading, the rows and the buttons together. The rights decide where
 * finishing leads: back to the step below in the optimised flow, or on to the note.
 */
import { useContext } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BodyMapViewType } from '@/domain/bodySites';
import { NavigationService } from '@/navigation/navigationService';
import { useBackButton } from '@/services/phone/useBackButton';
import { BodyMapSVG } from '@/ui/BodyMap/BodyMapSVG';
import { Button } from '@/ui/buttons/Button';
import { useUncovered } from '@/ui/buttons/pressableParts';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { theme } from '@/ui/theme';
import { ConcernRightsContext } from './concernRights';
import { ConcernScreen, type ConcernValues } from './concernForm';
import { SelectedBodySite } from './SelectedBodySite';

/**
 * The figure is decoration: it is hidden from screen readers, and its interaction layer is given
 * display none. It is positioned absolutely, so it takes the size of the box around it and does
 * not stretch the page.
 */
const EmptySelectBodyMapList = () => (
  <View aria-hidden style={styles.illustration}>
    <BodyMapSVG
      selectedView={BodyMapViewType.FRONT_VIEW}
      useInteraction={() => ({ display: 'none' })}
      svgWrapperProps={{ style: styles.figure }}
    />
  </View>
);

/** The sites that the concern names so far. */
export function ConcernBodyMap() {
  const { t } = useTranslation();
  const { setValue } = useFormContext<ConcernValues>();
  // The field is undefined until a site has been stored, and an empty array after the last one is
  // removed. Both read as no sites from here on.
  const sites = useWatch<ConcernValues, 'body_sites'>({ name: 'body_sites' }) ?? [];
  const { hasAccidentIncidentOptimisations: isOptimised } = useContext(ConcernRightsContext);
  // Sticky headers are named by their index among the ScrollView's children. PageHeading is child
  // 0, so an element put before it would move the heading to another index.
  const stickyHead = useStickyHead();
  useBackButton(() => undefined);

  const openPicker = () => void NavigationService.navigate(ConcernScreen.LOCATE_BODY_SITE);
  // In the optimised flow the map is a side trip from a step, so finishing returns to the screen
  // beneath it. In the other flow the map is itself a step, and the note follows.
  const finish = () =>
    void (isOptimised ? NavigationService.goBack() : NavigationService.navigate(ConcernScreen.NOTE_TAKING));
  // The primary button keeps the testID Next, but its action depends on the list: without sites it
  // opens the picker, with sites it finishes. The secondary button does the other of the two.
  // Removing the last row therefore swaps the actions and brings the figure back. useUncovered is
  // a hook called within the markup, so the footer's View must not become conditional.
  return (
    <PageContainer>
      <ScrollView stickyHeaderIndices={stickyHead} style={styles.list} contentContainerStyle={styles.content}>
        <PageHeading
          title={
            sites.length
              ? t('wellbeing_report.raise_concern.num_body_sites_added', { numConcerns: sites.length })
              : t('wellbeing_report.raise_concern.body_map_title')
          }
        />
        {sites.map((site) => (
          <SelectedBodySite
            key={site.body_site}
            bodySite={site}
            onRemove={() =>
              setValue(
                'body_sites',
                sites.filter(({ body_site }) => body_site !== site.body_site),
              )
            }
          />
        ))}
        {sites.length ? null : <EmptySelectBodyMapList />}
      </ScrollView>
      <View ref={useUncovered()} style={styles.footer}>
        {sites.length ? (
          <>
            <Button
              secondary
              testID="Next-Without"
              text={t('wellbeing_report.raise_concern.add_another_body_map')}
              clickHandler={openPicker}
            />
            <Button
              primary
              testID="Next"
              text={t('wellbeing_report.raise_concern.finish_adding_body_maps')}
              clickHandler={finish}
            />
          </>
        ) : (
          <>
            <Button
              primary
              testID="Next"
              text={t('wellbeing_report.raise_concern.use_body_map')}
              clickHandler={openPicker}
            />
            <Button
              secondary
              testID="Next-Without"
              text={t('wellbeing_report.raise_concern.dont_use_body_map')}
              clickHandler={finish}
            />
          </>
        )}
      </View>
    </PageContainer>
  );
}

/**
 * The content may grow to the full height of the list, which gives the illustration the space left
 * under the heading. On a short screen it keeps at least 160 and the list scrolls instead.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1 },
  illustration: { flexGrow: 1, minHeight: 160 },
  figure: { position: 'absolute', width: '100%', height: '100%' },
  footer: { padding: theme.space.med, paddingTop: theme.space.sm, gap: theme.space.xs },
});
