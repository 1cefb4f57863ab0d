import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { longestSilenceInMs } from '@/domain/concerns';
import { getUnsentConcern } from '@/state/eventSender/eventSenderSelectors';
import * as news2 from '@/state/visit/news2Selectors';
import * as sbard from '@/state/visit/sbardSelectors';
import { InformationBanner } from '@/ui/lists/InformationBanner';
import { useClock } from '@/ui/timing/useClock';

/* Whoever believes that the office knows of an emergency doesn't call it. */

function LateConcernNotice({ raisedAt }: { raisedAt: string }) {
  const { t } = useTranslation();
  const isLate = useClock((now) => now - Date.parse(raisedAt) >= longestSilenceInMs);
  return isLate ? (
    <InformationBanner isWarning icon="AlertIcon" text={t('visit_page.office.concern_not_sent')} />
  ) : null;
}

/** As long as a concern has not arrived, because there is no signal or because the service refuses it. */
export function UnsentConcernNotice() {
  const raisedAt = useSelector(getUnsentConcern)?.timestamp;
  return raisedAt ? <LateConcernNotice raisedAt={raisedAt} /> : null;
}

/** A score and an SBARD leave with the report, however much later that is. */
export function UnsentEscalationNotice() {
  const { t } = useTranslation();
  const hasScore = useSelector(news2.isPartialOrCompleted);
  const hasSbard = useSelector(sbard.isPartialOrCompleted);
  return hasScore || hasSbard ? (
    <InformationBanner isWarning icon="AlertIcon" text={t('visit_page.office.escalation_not_sent')} />
  ) : null;
}
