import { useContext, useId, useLayoutEffect, type ReactNode } from 'react';
import type { KitProps } from '@/ui/kitProps';
import { rememberPressed } from '@/ui/touch/pageFocus';
import { ForAnybodyContext } from './ForAnybodyContext';
import { PopupCard } from './PopupCard';
import { popupStack } from './popupStack';

export interface PopupAction {
  name: string;
  /** "chosen" is what holds already. */
  type: 'primary' | 'secondary' | 'tertiary' | 'harmful' | 'chosen';
  handle(): void;
}

export interface PopupProps extends KitProps {
  show: boolean;
  title?: string;
  children?: ReactNode;
  confirmText?: string;
  dismissText?: string;
  onConfirm?(): void;
  onDismiss?(): void;
  /** Also for Android's back button and the browser's Escape. */
  dismissOnTouchOutside?: boolean;
  disableConfirmButton?: boolean;
  /** To confirm deletes, raises an alarm or is probably a mistake: the other answer is the filled one. */
  isHarmful?: boolean;
  hideButtons?: boolean;
  showCancelIcon?: boolean;
  /** Instead of the confirm and dismiss buttons. */
  actions?: PopupAction[];
}

/** Drawn by `PopupLayer`, above every screen. */
export function Popup({ show, ...popup }: PopupProps) {
  const id = useId();
  const isForAnybody = useContext(ForAnybodyContext);

  useLayoutEffect(() => {
    if (!show) return;
    const dismissOutside = () => {
      if (popup.dismissOnTouchOutside) popup.onDismiss?.();
    };
    popupStack.put({
      id,
      title: popup.accessibilityLabel ?? popup.title,
      isForAnybody,
      card: <PopupCard {...popup} onTouchOutside={dismissOutside} />,
      onRequestClose: dismissOutside,
    });
  });
  useLayoutEffect(() => {
    if (!show) return undefined;
    const giveFocusBack = rememberPressed();
    return () => {
      popupStack.remove(id);
      if (popupStack.get().length === 0) giveFocusBack();
    };
  }, [id, show]);

  return null;
}
