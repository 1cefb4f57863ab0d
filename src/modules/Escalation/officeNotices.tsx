import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { longestSilenceInMs } from '@/domain/concerns';
import { getUnsentConcern, isEscalationUnsent } from '@/state/eventSender/eventSenderSelectors';
import { doesScoreAskForHelp } from '@/state/visit/news2Selectors';
import { isPartialOrCompleted } from '@/state/visit/sbardSelectors';
import { InformationBanner } from '@/ui/lists/InformationBanner';
import { useClock } from '@/ui/timing/useClock';

/* Whoever believes that the office knows of an emergency doesn't call it. */

function LateNotice({ since, text }: { since: number; text: string }) {
  const isLate = useClock((now) => now - since >= longestSilenceInMs);
  return isLate ? <InformationBanner isWarning icon="AlertIcon" text={text} /> : null;
}

/** As long as a concern has not arrived, because there is no signal or because the service refuses it. */
export function UnsentConcernNotice() {
  const { t } = useTranslation();
  const raisedAt = useSelector(getUnsentConcern)?.timestamp;
  return raisedAt ? (
    <LateNotice since={Date.parse(raisedAt)} text={t('visit_page.office.concern_not_sent')} />
  ) : null;
}

/** An SBARD, and a score that asks for help, leave with the report, however much later that is. */
export function HeldEscalationNotice() {
  const { t } = useTranslation();
  const asksForHelp = useSelector(doesScoreAskForHelp);
  const hasSbard = useSelector(isPartialOrCompleted);
  return asksForHelp || hasSbard ? (
    <InformationBanner isWarning icon="AlertIcon" text={t('visit_page.office.escalation_not_sent')} />
  ) : null;
}

/** They tell when they were written, not when they were handed in. */
function SinceNow() {
  const { t } = useTranslation();
  const [since] = useState(() => Date.now());
  return <LateNotice since={since} text={t('visit_page.office.escalation_waits')} />;
}

/** After the report, until they have arrived. */
export const UnsentEscalationNotice = () => (useSelector(isEscalationUnsent) ? <SinceNow /> : null);
