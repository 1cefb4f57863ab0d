/*
 * Connects the popup record in the store to the shared Popup component. Texts that the record
 * leaves out are filled in with translations, and its handlers are wrapped so that each press
 * first changes the store and then acts. The body is chosen from what the record holds: children
 * first, then content by its kind, then the subtitle.
 */
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import type { Dispatch } from 'redux';
import { hideGenericPopup } from '@/state/popup/popupActions';
import type { RootState } from '@/state/rootState';
import { ForAnybodyContext } from '@/ui/popups/ForAnybodyContext';
import { Popup } from '@/ui/popups/Popup';
import { ThemedText } from '@/ui/text/ThemedText';
import { PopupContent } from './PopupContent';

/** Draws what the store says. The popup is hidden before its handler runs, which may well raise the next one. */
export function GenericPopup() {
  const popup = useSelector((state: RootState) => state.popup);
  const dispatch = useDispatch();
  const { t } = useTranslation();
  const { displayGenericPopup, subtitle, children, content, confirmText, dismissText } = popup;

  // Returns a function, so nothing is dispatched while rendering. The handler was taken from the
  // record at render time, so hiding the popup doesn't change which one runs. It serves confirm,
  // dismiss and each listed action alike.
  const hideAnd = (handle: (dispatch: Dispatch) => void) => () => {
    dispatch(hideGenericPopup());
    handle(dispatch);
  };

  // For dismissText, undefined and null differ: undefined brings the default label, null becomes
  // an empty text. For confirmText both bring the default.
  return (
    <ForAnybodyContext value={!!popup.isForAnybody}>
      <Popup
        show={displayGenericPopup}
        title={popup.title}
        confirmText={confirmText ?? t('care_plan_limit_reached_popup.confirm')}
        dismissText={dismissText === undefined ? t('callout.dismiss') : (dismissText ?? '')}
        onConfirm={hideAnd(popup.onConfirm)}
        onDismiss={hideAnd(popup.onDismiss)}
        dismissOnTouchOutside={popup.dismissOnTouchOutside}
        showCancelIcon={popup.showCancelIcon}
        isHarmful={popup.isHarmful}
        hideButtons={popup.hideButtons}
        actions={popup.actions?.map((action) => ({ ...action, handle: hideAnd(action.handle) }))}
      >
        {children ??
          (content ? (
            <PopupContent content={content} />
          ) : (
            subtitle && (
              <ThemedText regular color="darkGray">
                {subtitle}
              </ThemedText>
            )
          ))}
      </Popup>
    </ForAnybodyContext>
  );
}
