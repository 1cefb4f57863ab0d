import { useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useMayRecordDose } from '@/modules/Medication/useMayRecordDose';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { withProfiler } from '@/services/vendors/withProfiler';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { Carousel, type CarouselHandle } from '@/ui/media/Carousel';
import { PageContainer } from '@/ui/page/PageContainer';
import { bodySitePages } from './bodySitePages';
import { DoseInstructions } from './DoseInstructions';
import { useDoseOnPage } from './useDosesOnPage';

/** For a medicine that is applied to the skin: the prescription first, then each place. */
function BodyMapMedicationDetails() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { params } = useRoute<PageRoute<'BodyMapMedicationDetails'>>();
  const { medication, isStopped } = useDoseOnPage(params.medication);
  const mayRecord = useMayRecordDose(medication.care_recipient_id);
  const carousel = useRef<CarouselHandle>(null);

  useLayoutEffect(() => {
    const goBack = () => {
      if (carousel.current?.isFirstScreen() === false) carousel.current.goToPreviousScreen();
      else navigation.goBack();
    };
    navigation.setOptions({ headerLeft: () => <HeaderBackButton onPress={goBack} /> });
  }, [navigation]);

  const record = () => {
    if (mayRecord()) NavigationService.navigate(MainStackScreen.RECORD_DOSE, { medication });
  };
  return (
    <PageContainer>
      <Carousel
        ref={carousel}
        items={[
          <DoseInstructions key="instructions" medication={medication} isStopped={isStopped} />,
          ...bodySitePages(medication),
        ]}
        finishButtonText={t('medication.medication_details.record_dose')}
        onFinish={record}
      />
    </PageContainer>
  );
}

export default withProfiler(BodyMapMedicationDetails, { name: 'BodyMapMedicationDetails' });
