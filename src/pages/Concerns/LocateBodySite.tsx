/*
 * Hosts the body site picker as a stack of its own within the concern form: a list, an areas
 * screen and a description screen. Opened without params, it starts on the list, the first screen
 * declared. A caller may name another screen instead, as the edit button of an added site does
 * with the description.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import { useBackButton } from '@/services/phone/useBackButton';
import { defaultNestedScreenOptions, getHeaderTitleOptions } from '@/ui/header/headerOptions';
import { BodySiteAreas } from './BodySiteAreas';
import { BodySiteDescription } from './BodySiteDescription';
import { BodySiteList } from './BodySiteList';
import { CancelButton } from './waysOut';
import { PickerScreen } from './concernForm';

const Stack = createNativeStackNavigator();

/** Where on the body the concern is, and a note about that place. */
export function LocateBodySite() {
  const { t } = useTranslation();
  useBackButton(() => undefined);
  return (
    <Stack.Navigator
      screenOptions={(opened) => ({
        ...defaultNestedScreenOptions(opened),
        ...getHeaderTitleOptions(t('wellbeing_report.add_body_map.header_title')),
        // Stands after both spreads, so this button wins over a headerRight that either of them
        // may bring.
        headerRight: () => <CancelButton />,
      })}
    >
      <Stack.Screen name={PickerScreen.BODY_SITE_LIST} component={BodySiteList} />
      <Stack.Screen name={PickerScreen.BODY_SITE_AREAS} component={BodySiteAreas} />
      <Stack.Screen
        name={PickerScreen.BODY_SITE_DESCRIPTION}
        component={BodySiteDescription}
        options={{ gestureEnabled: false }}
      />
    </Stack.Navigator>
  );
}
