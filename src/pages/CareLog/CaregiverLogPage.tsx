/*
 * Shows the care log narrowed to the carer in the route params, who must be given with an id; the
 * list is told not to offer a refresh and what to say when there is nothing.
 */
import { useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { CareLogList } from '@/modules/CareLog/CareLogList';
import { useCareLog } from '@/modules/CareLog/useCareLog';
import type { PageRoute } from '@/navigation/routeParams';
import { PageContainer } from '@/ui/page/PageContainer';

/** The reports of one carer. */
export default function CaregiverLogPage() {
  const { t } = useTranslation();
  const { caregiver } = useRoute<PageRoute<'CaregiverLogPage'>>().params;
  return (
    <PageContainer hasLip>
      <CareLogList
        log={useCareLog({ caregiverId: caregiver.id })}
        canRefresh={false}
        nothing={t('caregiver.zero_state')}
      />
    </PageContainer>
  );
}
