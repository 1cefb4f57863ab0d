import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getCarePlan } from '@/state/carePlan/carePlanActions';
import { getCarePlanByCareRecipientId } from '@/state/carePlan/carePlanSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { isCareCircleMember } from '@/state/user/careCircleSelectors';
import { getCurrentUserAgencyCountry } from '@/state/user/userSelectors';
import { PressableListItem } from '@/ui/PressableListItem';

/** The ways to what has been agreed about a client's care, which is brought up to date meanwhile. */
export function CarePlanLinks({ careRecipient }: { careRecipient: CareRecipientRecord }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { id } = careRecipient;
  const canViewCarePlan = useHasPermission(RecipientPermissionTemplate.CARE_PLAN_VIEW, id);
  const isOnline = useSelector(isNetworkAvailable);
  const { carePlan } = useSelector(getCarePlanByCareRecipientId(id));
  const isMember = useSelector(isCareCircleMember);
  const isGerman = useSelector(getCurrentUserAgencyCountry) === 'DE';
  useEffect(() => {
    if (canViewCarePlan && isOnline) dispatch(getCarePlan(id));
  }, [careRecipient, id, canViewCarePlan, isOnline, dispatch]);

  if (!canViewCarePlan) return null;
  return (
    <>
      {isGerman ? null : (
        <>
          <PressableListItem
            testID="all-assessments"
            label={t('care_recipient_details.all_assessments')}
            description={t('care_recipient_details.all_assessments.description')}
            accessibilityLabel={t('care_recipient_details.view_all_assessments')}
            onPress={() => NavigationService.navigate(MainStackScreen.ASSESSMENTS_LIST, { careRecipient })}
          />
          <PressableListItem
            testID="beta-care-plan"
            label={t('care_recipient_details.care_plan_by_category')}
            description={t('care_recipient_details.care_plan_by_category.description')}
            accessibilityLabel={t('care_recipient_details.view_beta_care_plan_by_category')}
            onPress={() =>
              NavigationService.navigate(MainStackScreen.BETA_CARE_PLAN, { careRecipient, carePlan })
            }
          />
        </>
      )}
      {carePlan?.files.length && !isMember ? (
        <PressableListItem
          testID="list-item-documents"
          label={t('care_recipient_details.documents')}
          accessibilityLabel={t('care_recipient_details.view_care_plan_documents')}
          onPress={() =>
            NavigationService.navigate(MainStackScreen.CARE_PLAN_DOCUMENTS, { careRecipient, carePlan })
          }
        />
      ) : null}
    </>
  );
}
