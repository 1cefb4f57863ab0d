import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { getOpenDoses } from '@/domain/blisterPacks';
import { withNumber } from '@/modules/Medication/MedicationCard';
import { nameDoses } from '@/modules/Medication/openDetails';
import { useMayRecordDose } from '@/modules/Medication/useMayRecordDose';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { underButton } from '@/ui/page/underButton';
import { useMedicationTracking } from '../useMedicationTracking';
import { useTellOfPlan } from '../useTellOfPlan';
import { useWholePack } from '../useWholePack';
import { type DosePageProps, withNewestDoses } from '../withNewestDoses';
import { BlisterPackContents } from './BlisterPackContents';
import { MedicationDoseHistory } from './MedicationDoseHistory';
import { PlannedTime } from './PlannedTime';
import { RecordDoseButton } from './RecordDoseButton';
import { StoppedNotice } from './StoppedNotice';
import { useRecordPackAgain } from './useRecordPackAgain';
import { useGivenMeanwhile } from './useGivenMeanwhile';

/** What to know before the medicines of a pack are given. */
function BlisterPackDetails({ medications, areStopped }: DosePageProps) {
  const pack = useWholePack(medications);
  const open = getOpenDoses(pack);
  const { t } = useTranslation();
  const { count } = useRoute<PageRoute<'BlisterPackDetails'>>().params;
  const name = withNumber(t('medication.blister_pack_card.title'), count);
  useGivenMeanwhile(
    open.length ? [] : pack,
    () =>
      void NavigationService.replace(MainStackScreen.TAKEN_BLISTER_PACK_DETAILS, {
        ...nameDoses(pack),
        count,
      }),
  );
  useTellOfPlan(name, pack, areStopped ? name : '');
  const recordAgain = useRecordPackAgain(pack, count);
  const record = (doses: typeof open) =>
    void NavigationService.navigate(MainStackScreen.RECORD_BLISTER_PACK_DOSE, { ...nameDoses(doses), count });
  const mayRecord = useMayRecordDose(medications[0].care_recipient_id);
  const recordOne = (doses: typeof open) => {
    if (mayRecord()) record(doses);
  };
  const about = useMedicationTracking(medications);
  useScreenView('View Medication Details - Medication Management', () => about);
  return (
    <PageContainer>
      <ReadingScrollView contentContainerStyle={underButton}>
        <PageHeading
          showActiveVisitInfo
          title={
            count
              ? t('medication.blister_pack_details.title', { count })
              : t('medication.blister_pack_card.title')
          }
          subtitle={
            <PlannedTime dose={medications[0]}>{t('medication.blister_pack_details.subtitle')}</PlannedTime>
          }
        />
        {areStopped ? <StoppedNotice /> : null}
        <MedicationDoseHistory medications={pack} />
        <BlisterPackContents
          medications={pack}
          onRecordAgain={recordAgain}
          onRecord={open.length > 1 ? recordOne : undefined}
        />
      </ReadingScrollView>
      <RecordDoseButton
        careRecipientId={medications[0].care_recipient_id}
        accessibilityLabel={t('spoken.record_blister')}
        onRecord={() => record(open)}
      />
    </PageContainer>
  );
}

export default withProfiler(withNewestDoses(BlisterPackDetails), { name: 'BlisterPackDetails' });
