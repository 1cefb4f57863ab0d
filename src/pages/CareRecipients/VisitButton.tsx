/*
 * Draws the floating button that starts or continues a visit, and picks its wording and weight
 * from the state of that visit. When the visit would be unscheduled although the client still has
 * visits left today, the button steps back from primary to secondary; pressing it does the same
 * either way.
 */
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { AgencyPermissions } from '@/domain/permissions';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import type { RootState } from '@/state/rootState';
import { areVisitsEnabledForAgency, getVisitsLeftToday } from '@/state/visits/visitsSelectors';
import { Button } from '@/ui/buttons/Button';

interface Props {
  careRecipientId: string;
  hasStarted: boolean;
  hasVisitId: boolean;
  onPress(): void;
}

/** Starts a visit, or goes on with it. */
export function VisitButton({ careRecipientId, hasStarted, hasVisitId, onPress }: Props) {
  const { t } = useTranslation();
  const warnsOfUnscheduled = useHasPermission(AgencyPermissions.VISITS_WARN_UNSCHEDULED_VISIT);
  // Needs all three: the agency warns, nothing has started and no visit id is there. With a visit
  // id the text is the plain "start report", whatever the permission says.
  const isUnscheduled = warnsOfUnscheduled && !hasStarted && !hasVisitId;
  // Mostly that one is meant: it is opened from the list of visits.
  const hasPlannedVisit = useSelector(
    (state: RootState) =>
      isUnscheduled &&
      areVisitsEnabledForAgency(state) &&
      getVisitsLeftToday(state, careRecipientId).length > 0,
  );
  // A started visit comes first, so that it reads "continue" whatever else holds.
  const getText = () => {
    if (hasStarted) return t('global.continue');
    if (isUnscheduled) return t('care_recipient.visit_button.start_unscheduled_visit');
    return t('care_recipient.visit_button.start_report');
  };
  const text = getText();
  return (
    <Button
      primary={!hasPlannedVisit}
      secondary={hasPlannedVisit}
      floating
      testID="button-visit"
      text={text}
      accessibilityLabel={t('spoken.visit', { name: text })}
      clickHandler={onPress}
    />
  );
}
