/*
 * Shows the notice about the care plan limit and records that the carer confirmed it. Whether it
 * is shown and whether it was ever acknowledged both come from the store, while the tick is the
 * component's own. Confirming only dispatches the acknowledgement; the popup goes when the
 * selector, reading the changed state, no longer asks for it.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { setCarePlanLimitModalAcknowledgedAt } from '@/state/careRecipients/careRecipientsActions';
import {
  getCarePlanLimitPopupLastAcknowledgedAt,
  shouldShowCarePlanLimitPopup,
} from '@/state/careRecipients/careRecipientsSelectors';
import { Checkbox } from '@/ui/fields/Checkbox';
import { Popup } from '@/ui/popups/Popup';
import { I18nText } from '@/ui/text/I18nText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

/** Stays until it is confirmed, once a day; the first time the carer also ticks that they have read it. */
export function CarePlanLimitPopup() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isShown = useSelector(shouldShowCarePlanLimitPopup);
  // Any earlier acknowledgement counts, however old: it removes the checkbox and leaves Confirm
  // enabled from the start. With none, Confirm stays disabled until the box is ticked.
  const wasAcknowledged = !!useSelector(getCarePlanLimitPopupLastAcknowledgedAt);
  // Kept out of the store, so a tick without a confirmation acknowledges nothing, and a second
  // press takes it back.
  const [isTicked, setIsTicked] = useState(false);
  return (
    <Popup
      show={isShown}
      title={t('care_plan_limit_reached_popup.title')}
      confirmText={t('care_plan_limit_reached_popup.confirm')}
      disableConfirmButton={!wasAcknowledged && !isTicked}
      onConfirm={() => dispatch(setCarePlanLimitModalAcknowledgedAt())}
    >
      <I18nText i18n="care_plan_limit_reached_popup.description" color="darkGray" />
      {wasAcknowledged ? null : (
        <Touchable
          role="checkbox"
          aria-checked={isTicked}
          aria-label={t('care_plan_limit_reached_popup.confirm_read')}
          onPress={() => setIsTicked(!isTicked)}
          style={styles.row}
        >
          <Checkbox checked={isTicked} />
          <I18nText i18n="care_plan_limit_reached_popup.confirm_read" style={styles.text} />
        </Touchable>
      )}
    </Popup>
  );
}

/**
 * The row is pressed as a whole, so its minimum height makes it a large enough target even with a
 * one-line label. The label takes the width that the box leaves, so a long translation wraps
 * beside it.
 */
const styles = StyleSheet.create({
  row: { minHeight: theme.touchTarget, flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  text: { flex: 1 },
});
