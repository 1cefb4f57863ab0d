import { useTranslation } from 'react-i18next';
import { AgencyPermissions } from '@/domain/permissions';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { Button } from '@/ui/buttons/Button';

interface Props {
  hasStarted: boolean;
  hasVisitId: boolean;
  onPress(): void;
}

/** Starts a visit, or goes on with it. */
export function VisitButton({ hasStarted, hasVisitId, onPress }: Props) {
  const { t } = useTranslation();
  const warnsOfUnscheduled = useHasPermission(AgencyPermissions.VISITS_WARN_UNSCHEDULED_VISIT);
  const getText = () => {
    if (hasStarted) return t('global.continue');
    if (warnsOfUnscheduled && !hasVisitId) return t('care_recipient.visit_button.start_unscheduled_visit');
    return t('care_recipient.visit_button.start_report');
  };
  const text = getText();
  return (
    <Button
      primary
      floating
      testID="button-visit"
      text={text}
      accessibilityLabel={`Visit - ${text}`}
      clickHandler={onPress}
    />
  );
}
