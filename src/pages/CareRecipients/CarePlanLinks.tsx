/*
 * Lists the links from a client's details to assessments, the care plan by category and the plan's
 * documents. The first two depend on the agency's country and need just the client's id, while the
 * documents link depends on the plan that is passed in. The caller decides whether the plan may be
 * viewed at all; the conditions here come on top of that.
 */
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import type { CarePlanRecord } from '@/domain/carePlan';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { PermissionControl } from '@/modules/PermissionControl/PermissionControl';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { isCareCircleMember } from '@/state/user/careCircleSelectors';
import { getCurrentUserAgencyCountry } from '@/state/user/userSelectors';
import { PressableListItem } from '@/ui/lists/PressableListItem';

interface Props {
  careRecipient: CareRecipientRecord;
  /**
   * Null when no plan is held. The documents link then falls away, but the other links stay, since
   * their pages are opened with the client's id alone.
   */
  carePlan: CarePlanRecord | null;
}

/** The ways to what has been agreed about a client's care. */
export function CarePlanLinks({ careRecipient, carePlan }: Props) {
  const { t } = useTranslation();
  // Members of the care circle get no documents link, even when the plan has files.
  const isMember = useSelector(isCareCircleMember);
  // Anything but 'DE' counts as not German, an unknown country included, so the assessments and
  // category links show until the country is known.
  const isGerman = useSelector(getCurrentUserAgencyCountry) === 'DE';
  // The file count is used as a condition and never drawn: with 0 files, or no plan at all, the
  // ternary gives null, so no bare 0 ends up among the list items, where React Native would not
  // accept it outside a text.
  return (
    <>
      {isGerman ? null : (
        <>
          <PermissionControl
            has={RecipientPermissionTemplate.ASSESSMENTS_VIEW}
            forCareRecipientId={careRecipient.id}
          >
            <PressableListItem
              testID="all-assessments"
              label={t('care_recipient_details.all_assessments')}
              description={t('care_recipient_details.all_assessments.description')}
              accessibilityLabel={t('care_recipient_details.view_all_assessments')}
              onPress={() =>
                NavigationService.navigate(MainStackScreen.ASSESSMENTS_LIST, {
                  careRecipientId: careRecipient.id,
                })
              }
            />
          </PermissionControl>
          <PressableListItem
            testID="beta-care-plan"
            label={t('care_recipient_details.care_plan_by_category')}
            description={t('care_recipient_details.care_plan_by_category.description')}
            accessibilityLabel={t('care_recipient_details.view_beta_care_plan_by_category')}
            onPress={() =>
              NavigationService.navigate(MainStackScreen.BETA_CARE_PLAN, {
                careRecipientId: careRecipient.id,
              })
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
            NavigationService.navigate(MainStackScreen.CARE_PLAN_DOCUMENTS, {
              careRecipientId: careRecipient.id,
            })
          }
        />
      ) : null}
    </>
  );
}
