/*
 * Records a seizure through a navigator with one screen per entry in `steps`. All screens sit
 * inside one form, so the values survive moving between them and are handed to `record` together
 * on submit. The navigator starts with the first entry, so the order of `steps` matters.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { DateTime } from 'luxon';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAsk } from '@/modules/Questions/useAsk';
import { NavigationService } from '@/navigation/navigationService';
import { Form } from '@/ui/fields/Form';
import { defaultNestedScreenOptions } from '@/ui/header/headerOptions';
import { OnlyBackButton } from '@/ui/header/OnlyBackButton';
import type { SectionFormProps } from '../recordingForm';
import { SeizureObservationScreen, type SeizureValues } from './seizureForm';
import { steps } from './steps';

/** Six steps are not left without a question. */
function BackButtonWithPopup() {
  const { t } = useTranslation();
  const ask = useAsk();
  const askToLeave = () =>
    ask({
      title: t('seizures.cancellation.title'),
      subtitle: t('wellbeing_report.back_button.go_back_warning'),
      confirmText: t('wellbeing_report.back_button.go_back'),
      dismissText: t('global.cancel'),
      isHarmful: true,
      // Goes back only after confirming; cancelling leaves the carer in the flow.
      onConfirm: () => void NavigationService.goBack(),
    });
  return <OnlyBackButton onPress={askToLeave} />;
}

const Stack = createNativeStackNavigator();

export function RecordNewSeizureObservationFlow({ record }: SectionFormProps<'seizure_observation'>) {
  // Computed once per mount, so later renders do not move the start time. Opened at 14:32:45, the
  // form begins with 14:32. `PT0S` is an ISO 8601 duration of zero.
  const [initialValues] = useState(() => ({
    started_at: DateTime.local().set({ second: 0 }).toISO(),
    duration: 'PT0S',
  }));
  return (
    <Form<SeizureValues> initialValues={initialValues} onSubmit={record}>
      <Stack.Navigator screenOptions={defaultNestedScreenOptions}>
        {Object.entries(steps).map(([route, Step]) => (
          <Stack.Screen
            key={route}
            name={route}
            component={Step}
            options={
              route === SeizureObservationScreen.WHAT_HAPPENED_BEFORE
                ? { headerLeft: () => <BackButtonWithPopup /> }
                : undefined
            }
          />
        ))}
      </Stack.Navigator>
    </Form>
  );
}
