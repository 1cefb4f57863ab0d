/*
 * Presents a medicine applied to the skin as a carousel, with the instructions first and the pages
 * for its body sites after them. The carousel's finish button leads to the record, provided that
 * mayRecord allows it. The header's back button is replaced so that it steps back through the
 * carousel before it leaves the screen. If the dose is given meanwhile, the screen is replaced by
 * the one for a taken dose.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { nameDoses } from '@/modules/Medication/openDetails';
import { useMayRecordDose } from '@/modules/Medication/useMayRecordDose';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { withProfiler } from '@/services/vendors/withProfiler';
import { HeaderBackButton } from '@/ui/header/HeaderBackButton';
import { Carousel, type CarouselHandle } from '@/ui/media/Carousel';
import { PageContainer } from '@/ui/page/PageContainer';
import { type DosePageProps, withNewestDoses } from '../withNewestDoses';
import { bodySitePages } from './bodySitePages';
import { DoseInstructions } from './DoseInstructions';
import { useGivenMeanwhile } from './useGivenMeanwhile';

/** For a medicine that is applied to the skin: the prescription first, then each place. */
function BodyMapMedicationDetails({ medications, areStopped }: DosePageProps) {
  // Only the first dose is shown, though all the doses passed in are named for the next screen.
  const [medication] = medications;
  const named = nameDoses(medications);
  const { t } = useTranslation();
  const navigation = useNavigation();
  useGivenMeanwhile(
    medications,
    () => void NavigationService.replace(MainStackScreen.TAKEN_MEDICATION_DETAILS, named),
  );
  const mayRecord = useMayRecordDose(medication.care_recipient_id);
  const carousel = useRef<CarouselHandle>(null);

  // A layout effect sets the button before the screen is painted, so the default one does not
  // flash up.
  useLayoutEffect(() => {
    const goBack = () => {
      // The comparison with false matters: before the carousel is mounted the call yields
      // undefined, and a plain negation would then go on to use a null ref. As it stands, that
      // case leaves the screen. The ref is read at each press, so the effect need not run again
      // when the page changes.
      if (carousel.current?.isFirstScreen() === false) carousel.current.goToPreviousScreen();
      else navigation.goBack();
    };
    navigation.setOptions({ headerLeft: () => <HeaderBackButton onPress={goBack} /> });
  }, [navigation]);

  const record = () => {
    if (mayRecord()) NavigationService.navigate(MainStackScreen.RECORD_DOSE, named);
  };
  return (
    <PageContainer>
      <Carousel
        ref={carousel}
        items={[
          <DoseInstructions key="instructions" medication={medication} isStopped={areStopped} />,
          ...bodySitePages(medication),
        ]}
        finishButtonText={t('medication.medication_details.record_dose')}
        onFinish={record}
      />
    </PageContainer>
  );
}

export default withProfiler(withNewestDoses(BodyMapMedicationDetails), { name: 'BodyMapMedicationDetails' });
