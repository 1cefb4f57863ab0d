import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { useOnReturn } from '@/modules/OnReturn/useOnReturn';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getCarePlan } from '@/state/carePlan/carePlanActions';
import { getCarePlanByCareRecipientId } from '@/state/carePlan/carePlanSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';

/** What has been agreed about a client's care. Whoever may read it gets it anew with the page and with the connection. */
export function useCarePlan(careRecipient: CareRecipientRecord) {
  const dispatch = useDispatch();
  const { id } = careRecipient;
  const mayView = !!useHasPermission(RecipientPermissionTemplate.CARE_PLAN_VIEW, id);
  const isOnline = !!useSelector(isNetworkAvailable);
  const { carePlan, loading, lastSyncAt } = useSelector(getCarePlanByCareRecipientId(id));
  const canFetch = mayView && isOnline;
  // A new record of the client may have come with a new plan.
  useEffect(() => {
    if (canFetch) dispatch(getCarePlan(id));
  }, [careRecipient, id, canFetch, dispatch]);
  const refresh = () => {
    if (canFetch) dispatch(getCarePlan(id));
  };
  useOnReturn(refresh);
  return {
    carePlan,
    lastSyncAt,
    mayView,
    canFetch,
    isLoading: loading && isOnline,
    refresh,
  };
}
