/*
 * Turns a carer's press on a planned task into an analytics event and a store action, provided the
 * visit may still be recorded on. Both reports take the same path: ask `mayRecord`, track, build a
 * changed copy of the task, dispatch it, then call `onRecorded`. A refused press stops at the
 * first step and returns false, so nothing is tracked or dispatched.
 */
import { useMemo } from 'react';
import { useDispatch } from 'react-redux';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import type { RegularTaskOutcome, RegularTaskOutcomeReason } from '@/domain/tasks';
import { useMayRecord } from '@/modules/ObservationRecords/useMayRecord';
import AnalyticsService from '@/services/vendors/analytics';
import { reportVisitTaskCompletions, reportVisitTaskOutcomes } from '@/state/visits/visitsActions';

export interface TaskOutcomeReport {
  outcome: RegularTaskOutcome | null;
  reason?: RegularTaskOutcomeReason;
  note?: string | null;
}

/** Each answers whether the press counted. */
export interface TaskReports {
  /** To be asked before anything is typed: the check-in closes the page. */
  mayRecord(): boolean;
  /**
   * `isCompleted` false takes a completion back.
   */
  reportTaskCompletion(task: PlannedCareTask, isCompleted: boolean): boolean;
  /**
   * A null `outcome` removes the one recorded before.
   */
  reportTaskOutcome(task: PlannedCareTask, report: TaskOutcomeReport): boolean;
}

/** For what a carer says about the tasks of a visit's plan. `onRecorded` follows each press that counted. */
export function useTaskReports(recipientId: string, visitId: string, onRecorded: () => void): TaskReports {
  const dispatch = useDispatch();
  const mayRecord = useMayRecord(visitId);
  // The object stays the same between renders only if the caller passes a stable `onRecorded`; an
  // inline function builds it anew each time.
  return useMemo(() => {
    const track = (what: string, { id }: PlannedCareTask) =>
      void AnalyticsService.track(`${what} - Single Tasks List`, { task_id: id });
    return {
      mayRecord,
      reportTaskCompletion(task, isCompleted) {
        if (!mayRecord()) return false;
        track(isCompleted ? 'Task completed' : 'Task completion reverted', task);
        // One timestamp goes into both the task and its instance, so the two cannot differ by a
        // few milliseconds.
        const completed_at = isCompleted ? new Date().toISOString() : null;
        // The spread copies the instance, since the task passed in must not be changed in place. A
        // note from an earlier outcome is cleared whether the task is completed or reverted.
        const task_instance = { ...task.task_instance, outcome_reason_note: null, completed_at };
        dispatch(
          reportVisitTaskCompletions(recipientId, visitId, [{ ...task, completed_at, task_instance }]),
        );
        onRecorded();
        return true;
      },
      reportTaskOutcome(task, { outcome, reason, note }) {
        if (!mayRecord()) return false;
        track(outcome ? `Task outcome recorded - ${outcome}` : 'Task outcome removed', task);
        // Read once for both fields below. For 'completed' both hold this moment; for another
        // outcome only `outcome_recorded_at` does; for null both are null, because `outcome &&
        // now` then yields null.
        const now = new Date().toISOString();
        const task_instance = {
          ...task.task_instance,
          completed_at: outcome === 'completed' ? now : null,
          outcome,
          outcome_reason: reason ?? null,
          outcome_reason_note: note ?? null,
          outcome_recorded_at: outcome && now,
        };
        dispatch(reportVisitTaskOutcomes(recipientId, [{ ...task, task_instance }], visitId));
        onRecorded();
        return true;
      },
    };
  }, [dispatch, mayRecord, recipientId, visitId, onRecorded]);
}
