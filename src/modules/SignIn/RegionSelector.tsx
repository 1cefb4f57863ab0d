/*
 * Lets the user choose between the regions GB and DE. The choice lives in the store: a pick is
 * dispatched and comes back through the selector, so no copy of it is kept here.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { isRegionSelectingEnabled } from '@/services/vendors/featureFlags';
import { regionSettingsSetRegionAction } from '@/state/regionSettings/regionSettingsActions';
import { regionSettingsFromState } from '@/state/regionSettings/regionSettingsSelectors';
import { Select } from '@/ui/fields/Select';
import { ThemedText } from '@/ui/text/ThemedText';

/** Where the agency's services are. */
export function RegionSelector() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // An empty choice is dropped in onChange, so it does not reach the store from here.
  const region = useSelector(regionSettingsFromState);
  // Stands below the hooks, since React needs the same hooks in the same order on each render.
  if (!isRegionSelectingEnabled()) return null;
  return (
    <View>
      <ThemedText marginBottom="xxs">{t('region_selector.label')}</ThemedText>
      <Select
        testID="region-selector"
        accessibilityLabel={t('region_selector.label')}
        value={region}
        onChange={(chosen) => chosen && dispatch(regionSettingsSetRegionAction(chosen))}
        items={[
          { value: 'GB', label: t('region_selector.region.united_kingdom') },
          { value: 'DE', label: t('region_selector.region.germany') },
        ]}
      />
    </View>
  );
}
