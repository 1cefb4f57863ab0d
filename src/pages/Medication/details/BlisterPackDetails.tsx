/*
 * Shows a blister pack before it is given: planned time, notices, last dose, contents and the
 * button that starts the record. The doses passed in are widened to the whole pack by
 * useWholePack, and what is still open is worked out from that. Notice, history and contents are
 * about the whole pack, while the record button names only the open doses. Once none is open, the
 * screen gives way to the one for a taken pack.
 */
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { getOpenDoses } from '@/domain/blisterPacks';
import { nameDoses } from '@/modules/Medication/openDetails';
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
import { useWholePack } from '../useWholePack';
import { type DosePageProps, withNewestDoses } from '../withNewestDoses';
import { BlisterPackContents } from './BlisterPackContents';
import { MedicationDoseHistory } from './MedicationDoseHistory';
import { PlannedTime } from './PlannedTime';
import { PlanNotice } from './notices';
import { RecordDoseButton } from './RecordDoseButton';
import { useRecordPackAgain } from './useRecordPackAgain';
import { useGivenMeanwhile } from './useGivenMeanwhile';

/** What to know before the medicines of a pack are given. */
function BlisterPackDetails({ medications, areStopped }: DosePageProps) {
  // From here on pack and medications can differ: the heading's time, the care recipient and the
  // tracking use the doses passed in, the rest uses the pack.
  const pack = useWholePack(medications);
  const open = getOpenDoses(pack);
  const { t } = useTranslation();
  // The count comes with the route and is handed on to the next screens. Without one, or with 0,
  // the title falls back to the general one.
  const { count } = useRoute<PageRoute<'BlisterPackDetails'>>().params;
  // With four medicines of which three are recorded, open holds one and the hook gets an empty
  // list; only when the fourth is recorded too does it get all four. Passing the pack at once
  // would treat a partly given pack like a finished one.
  useGivenMeanwhile(
    open.length ? [] : pack,
    () =>
      void NavigationService.replace(MainStackScreen.TAKEN_BLISTER_PACK_DETAILS, {
        ...nameDoses(pack),
        count,
      }),
  );
  const recordAgain = useRecordPackAgain(pack, count);
  const about = useMedicationTracking(medications);
  useScreenView('View Medication Details - Medication Management', () => about);
  // Only the open doses go to the record, so medicines that already have one are not recorded
  // twice by this button; giving those again goes through recordAgain. The first dose is read
  // without a check, so the list must not be empty.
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
        <PlanNotice medications={pack} areStopped={areStopped} />
        <MedicationDoseHistory medications={pack} />
        <BlisterPackContents medications={pack} onRecordAgain={recordAgain} />
      </ReadingScrollView>
      <RecordDoseButton
        careRecipientId={medications[0].care_recipient_id}
        accessibilityLabel={t('spoken.record_blister')}
        onRecord={() =>
          void NavigationService.navigate(MainStackScreen.RECORD_BLISTER_PACK_DOSE, {
            ...nameDoses(open),
            count,
          })
        }
      />
    </PageContainer>
  );
}

export default withProfiler(withNewestDoses(BlisterPackDetails), { name: 'BlisterPackDetails' });
