import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { longestSilenceInMs } from '@/domain/concerns';
import { getUnsentConcern, isEscalationUnsent } from '@/state/eventSender/eventSenderSelectors';
import * as news2 from '@/state/visit/news2Selectors';
import * as sbard from '@/state/visit/sbardSelectors';
import { isEscalationHeld } from '@/state/visit/startedVisitsSelectors';
import { InformationBanner } from '@/ui/lists/InformationBanner';
import { useClock } from '@/ui/timing/useClock';

/* Whoever believes that the office knows of an emergency doesn't call it. */

function LateNotice({ since, text }: { since: number; text: string }) {
  const isLate = useClock((now) => now - since >= longestSilenceInMs);
  return isLate ? <InformationBanner isWarning icon="AlertIcon" text={text} /> : null;
}

/** They tell when they were written, not when they were handed in. */
function LateEscalationNotice() {
  const { t } = useTranslation();
  const [since] = useState(() => Date.now());
  return <LateNotice since={since} text={t('visit_page.office.escalation_waits')} />;
}

/**
 * As long as a concern, or what was handed in of an escalation, has not arrived, because there is no signal or because the
 * service refuses it.
 */
export function UnsentConcernNotice() {
  const { t } = useTranslation();
  const raisedAt = useSelector(getUnsentConcern)?.timestamp;
  const isEscalationLate = useSelector(isEscalationUnsent);
  return (
    <>
      {raisedAt ? (
        <LateNotice since={Date.parse(raisedAt)} text={t('visit_page.office.concern_not_sent')} />
      ) : null}
      {isEscalationLate ? <LateEscalationNotice /> : null}
    </>
  );
}

function HeldEscalationNotice() {
  const { t } = useTranslation();
  return <InformationBanner isWarning icon="AlertIcon" text={t('visit_page.office.escalation_not_sent')} />;
}

/** A score and an SBARD leave with the report, however much later that is. */
export function UnsentEscalationNotice() {
  const hasScore = useSelector(news2.isPartialOrCompleted);
  const hasSbard = useSelector(sbard.isPartialOrCompleted);
  return hasScore || hasSbard ? <HeldEscalationNotice /> : null;
}

/** Beside all visits: one that was left open, or put aside for another client's, may hold them for hours. */
export const EscalationOfAnyVisitNotice = () =>
  useSelector(isEscalationHeld) ? <HeldEscalationNotice /> : null;
