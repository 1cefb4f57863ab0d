import type { PageRoute } from '@/navigation/routeParams';
import { useRoute } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { PermissionControl } from '@/modules/PermissionControl/PermissionControl';
import AnalyticsService from '@/services/analytics';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';
import { getCurrentUser } from '@/state/user/userSelectors';
import {
  getStartedOngoingVisitForCareRecipient,
  hasActiveOrInactiveVisitStartedForCareRecipient,
} from '@/state/visit/startedVisitsSelectors';
import { attemptStartVisit } from '@/state/visit/visitActions';
import { EmptyState } from '@/ui/EmptyState';
import { PageContainer } from '@/ui/PageContainer';
import { placeholder } from '@/utils/placeholder';
import { VisitButton } from './VisitButton';

placeholder('Clients: pages', 'a client');

export default function CareRecipient() {
  const { careRecipientId, fullname, ...params } = useRoute<PageRoute<'CareRecipient'>>().params;
  const dispatch = useDispatch();
  const isLinked = useSelector((state: RootState) => getRecipientById(state, careRecipientId)) !== null;
  const me = useSelector(getCurrentUser);
  const hasStarted = useSelector((state: RootState) =>
    hasActiveOrInactiveVisitStartedForCareRecipient(state, careRecipientId),
  );
  const startedVisit = useSelector((state: RootState) =>
    getStartedOngoingVisitForCareRecipient(state, careRecipientId),
  );
  const visitId = params.visitId ?? startedVisit?.visitId;

  const start = () => {
    if (!isLinked || !me) return;
    const attributes = { care_recipient_id: careRecipientId, visit_id: visitId };
    void AnalyticsService.track('Start Report - Report Submission', attributes);
    const options = { skip_navigate_to_care_recipient: true };
    dispatch(attemptStartVisit(careRecipientId, me.id, visitId ?? null, null, options));
  };

  return (
    <PageContainer>
      <EmptyState title={fullname} subtitle="a client" />
      <PermissionControl has={RecipientPermissionTemplate.VISIT_START} forCareRecipientId={careRecipientId}>
        <VisitButton hasStarted={hasStarted} hasVisitId={!!visitId} onPress={start} />
      </PermissionControl>
    </PageContainer>
  );
}
