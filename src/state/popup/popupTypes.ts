import type { ReactNode } from 'react';
import type { Dispatch } from 'redux';

type PopupHandler = (dispatch: Dispatch) => void;

/** What a worker asks to show; content that needs a component is named and drawn by the popup's host. */
export type PopupContent = { kind: 'pairedVisit'; visitId: string };

export interface PopupRecord {
  title?: string;
  /** Body text; `children` and `content` win over it. */
  subtitle?: string;
  children?: ReactNode;
  content?: PopupContent;
  /** Absent: "Confirm". */
  confirmText?: string;
  /** Absent: "Dismiss"; null or empty: no dismiss button. */
  dismissText?: string | null;
  onConfirm?: PopupHandler;
  onDismiss?: PopupHandler;
  dismissOnTouchOutside?: boolean;
  showCancelIcon?: boolean;
  /** Whom it tells of: what is told anew under the same title takes its place, however long it has waited. */
  about?: string;
  /** Names no client, and leads only to a logout or a sign-in: it doesn't wait for the passcode. */
  isForAnybody?: boolean;
  /** To confirm deletes, raises an alarm or is probably a mistake: the other answer is the filled one. */
  isHarmful?: boolean;
  hideButtons?: boolean;
  /** Rows shown instead of the confirm and dismiss buttons. */
  actions?: {
    name: string;
    type: 'primary' | 'secondary' | 'tertiary' | 'harmful' | 'chosen';
    handle: PopupHandler;
  }[];
}

/** The popup that shows, and those to come. */
export interface PopupState extends PopupRecord {
  /** The first one shows. */
  queue: readonly PopupRecord[];
  title: string;
  displayGenericPopup: boolean;
  onConfirm: PopupHandler;
  onDismiss: PopupHandler;
  dismissOnTouchOutside: boolean;
  showCancelIcon: boolean;
}
