/*
 * Shows one added body site as a card with its name, a read-only drawing and its note, if it has
 * one. The entry holds a SNOMED URI, which is turned into the id of a site, and the id into the
 * view on which that site is found. The card changes no data itself: removal is left to the
 * caller, and editing opens the picker.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { BodySiteEntry } from '@/domain/bodySites';
import { bodyMapTextKey, bodySitesBySnomedUri, findViewOfSite } from '@/i18n/texts/bodyMap';
import { NavigationService } from '@/navigation/navigationService';
import { BodyMapSVG } from '@/ui/BodyMap/BodyMapSVG';
import { getReadOnlySvgProps, makeUseInteraction } from '@/ui/BodyMap/bodySiteHighlight';
import { BinIcon, EditIcon } from '@/ui/drawings/cardIcons';
import { Card } from '@/ui/lists/Card';
import { CardControl, CardHead } from '@/ui/lists/CardHead';
import { Heading } from '@/ui/text/Heading';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { ConcernScreen, PickerScreen } from './concernForm';

interface Props {
  bodySite: BodySiteEntry;
  onRemove(): void;
}

export function SelectedBodySite({ bodySite, onRemove }: Props) {
  const { t } = useTranslation();
  // A URI that the table doesn't list gives undefined here, and the view below then stays
  // undefined as well.
  const site = bodySitesBySnomedUri[bodySite.body_site]?.id;
  const view = site && findViewOfSite(site)?.view;
  // Without a known site and view there is no card at all. This return must stay below the hook,
  // which has to run on each render.
  if (!view) return null;
  const name = t(bodyMapTextKey(site));
  // Names the nested screen, so the picker opens straight on the note and not on its list.
  const edit = () =>
    void NavigationService.navigate(ConcernScreen.LOCATE_BODY_SITE, {
      screen: PickerScreen.BODY_SITE_DESCRIPTION,
      params: { view, selectedSite: site, isEditingBodySiteNote: true },
    });
  return (
    <Card>
      <CardHead>
        <Heading fontSize="h5" style={styles.name}>
          {name}
        </Heading>
        <CardControl aria-label={t('global.delete')} aria-valuetext={name} onPress={onRemove}>
          <BinIcon />
        </CardControl>
        <CardControl aria-label={t('global.edit')} aria-valuetext={name} onPress={edit}>
          <EditIcon />
        </CardControl>
      </CardHead>
      {getReadOnlySvgProps([bodySite], makeUseInteraction).map((picture) => (
        <BodyMapSVG key={bodySite.body_site} {...picture} svgWrapperProps={{ style: styles.drawing }} />
      ))}
      {bodySite.note ? (
        <ThemedText regular color="darkGray" style={styles.note}>
          {bodySite.note}
        </ThemedText>
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  name: { flex: 1 },
  drawing: { width: '100%', height: 160 },
  note: { marginTop: theme.space.xs },
});
