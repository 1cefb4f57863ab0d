import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { BodySiteEntry } from '@/domain/bodySites';
import { bodyMapTextKey, bodySitesBySnomedUri, findViewOfSite } from '@/i18n/bodyMap';
import { NavigationService } from '@/navigation/navigationService';
import { BodyMapSVG } from '@/ui/BodyMapSVG';
import { getReadOnlySvgProps, makeUseInteraction } from '@/ui/bodySiteHighlight';
import { Card } from '@/ui/Card';
import { BinIcon, EditIcon } from '@/ui/cardIcons';
import { Heading } from '@/ui/Heading';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { ConcernScreen, PickerScreen } from './concernForm';

interface Props {
  bodySite: BodySiteEntry;
  onRemove(): void;
}

export function SelectedBodySite({ bodySite, onRemove }: Props) {
  const { t } = useTranslation();
  const site = bodySitesBySnomedUri[bodySite.body_site]?.id;
  const view = site && findViewOfSite(site)?.view;
  if (!view) return null;
  const name = t(bodyMapTextKey(site));
  const edit = () =>
    void NavigationService.navigate(ConcernScreen.LOCATE_BODY_SITE, {
      screen: PickerScreen.BODY_SITE_DESCRIPTION,
      params: { view, selectedSite: site, isEditingBodySiteNote: true },
    });
  return (
    <Card>
      <View style={styles.head}>
        <Heading fontSize="h5" color="black" style={styles.name}>
          {name}
        </Heading>
        <Touchable
          aria-label={t('global.delete')}
          aria-valuetext={name}
          onPress={onRemove}
          style={styles.control}
        >
          <BinIcon />
        </Touchable>
        <Touchable aria-label={t('global.edit')} aria-valuetext={name} onPress={edit} style={styles.control}>
          <EditIcon />
        </Touchable>
      </View>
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
  head: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
  control: {
    width: theme.touchTarget,
    height: theme.touchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
  drawing: { width: '100%', height: 160 },
  note: { marginTop: theme.space.xs },
});
