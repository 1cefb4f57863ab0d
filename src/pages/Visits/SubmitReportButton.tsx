/*
 * The button that finishes a visit and submits its report. If the visit uses check-in and its
 * check-out is already complete, a press completes the visit directly; otherwise a question is put
 * first and completion is handed over as the callback. The wording of the question depends on
 * whether check-in is used.
 */
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import type { RootState } from '@/state/rootState';
import { nameVisit } from '@/state/visit/plannedTimesSelectors';
import { completeVisit } from '@/state/visit/visitActions';
import type { OngoingVisit } from '@/state/visit/visitTypes';
import { Button, type ButtonProps } from '@/ui/buttons/Button';
import { useAskToFinish } from './useAskToFinish';

interface Props extends Pick<ButtonProps, 'style'> {
  visit: OngoingVisit;
  recipient: CareRecipientRecord;
  usesVisitCheckIn: boolean;
  isCheckOutComplete: boolean;
  /** No step of the visit is left. */
  isNext: boolean;
}

export function SubmitReportButton({
  visit,
  recipient,
  usesVisitCheckIn,
  isCheckOutComplete,
  isNext,
  style,
}: Props) {
  const { t } = useTranslation();
  // The handler needs the state only at the press, so the component reads it there and doesn't
  // subscribe to it.
  const { dispatch, getState } = useStore<RootState>();
  const { isWaiting, askToFinish } = useAskToFinish(visit);
  // By its id, so that a second tap can't complete the visit that comes next.
  const complete = () => void dispatch(completeVisit(visit.visitId));

  const handleSubmitReportClick = () => {
    // Both flags are needed: a visit without check-in is asked about even if isCheckOutComplete is
    // true.
    if (usesVisitCheckIn && isCheckOutComplete) {
      complete();
      return;
    }
    // The subtitle joins what is left after filtering: with check-in the visit's name and an
    // explanation on two lines, without it the name alone, as the false entry is dropped.
    const question = {
      title: t('visit_page.submit_report.completion_title', { name: recipient.firstname }),
      subtitle: [
        nameVisit(getState(), visit),
        usesVisitCheckIn && t('visit_page.submit_report.completion_subtitle'),
      ]
        .filter(Boolean)
        .join('\n'),
      confirmText: t(
        usesVisitCheckIn
          ? 'visit_page.submit_report.completion_confirm_check_out'
          : 'visit_page.submit_report.completion_confirm',
      ),
    };
    askToFinish(question, complete);
  };

  // When isCheckOutComplete turns true the key changes from "false" to "true", so React mounts a
  // new Button and no state from the earlier press carries over.
  return (
    <Button
      // A check-out is completed by a press in this place.
      key={String(isCheckOutComplete)}
      isFinal
      floating
      style={style}
      primary={isNext}
      secondary={!isNext}
      testID="the submit report button"
      accessibilityLabel={t('spoken.submit_report')}
      text={t('visit_page.submit_report.submit')}
      loading={isWaiting}
      clickHandler={handleSubmitReportClick}
    />
  );
}
