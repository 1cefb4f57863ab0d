/*
 * Guards the concern screen against losing entries. Forms put a function into `openForms` that
 * tells whether they hold something; both the beforeRemove listener and `cancel` consult that set
 * before anything closes. Once the carer has agreed, `isDecided` lets the removal through, so one
 * departure does not raise two questions.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { leaveVisit } from '@/modules/ObservationRecords/leaveVisit';
import { useStayInVisit } from '@/modules/ObservationRecords/useStayInVisit';
import { useAsk } from '@/modules/Questions/useAsk';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { mayCloseWithoutAsking } from '@/services/phone/openForms';
import type { RootState } from '@/state/rootState';
import { getOngoingVisitId } from '@/state/visit/visitSelectors';

/**
 * The ways out of the form. Whatever closes it, also the banner with the other visits or a link, asks first while it holds
 * something that was not submitted.
 */
export function useConcernExit(careRecipientId: string, visitId: string | undefined) {
  const { t } = useTranslation();
  const { getState } = useStore<RootState>();
  const ask = useAsk();
  const navigation = useNavigation();
  // Created once and changed in place. As the Set stays the same object, `hasEntries` stays stable
  // and the listener is not attached anew when a form joins.
  const [openForms] = useState(() => new Set<() => boolean>());
  const hasEntries = useCallback(() => [...openForms].some((holdsEntries) => holdsEntries()), [openForms]);
  // A ref, since the listener must see the decision at once, without waiting for a render.
  const isDecided = useRef(false);
  const stay = useStayInVisit(visitId);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // Has to come before preventDefault: returning here leaves the removal to run its course.
        if (isDecided.current || mayCloseWithoutAsking() || !hasEntries()) return;
        event.preventDefault();
        ask({
          title: t('wellbeing_report.back_button.go_back_confirm'),
          subtitle: t('wellbeing_report.back_button.go_back_warning'),
          confirmText: t('wellbeing_report.back_button.go_back'),
          dismissText: t('global.cancel'),
          isHarmful: true,
          onDismiss: stay,
          // The action that was held back is dispatched again, so the carer ends up where they
          // were heading, be it back or to another screen.
          onConfirm: () => {
            isDecided.current = true;
            navigation.dispatch(event.data.action);
          },
        });
      }),
    [navigation, ask, hasEntries, stay, t],
  );

  const exit = useMemo(() => {
    const leave = () => {
      const state = getState();
      // Without a visit, or while this visit is the ongoing one, the way leads to the visit page.
      // If the form belongs to v1 but v2 is ongoing, leaveVisit deals with v1 instead.
      if (!visitId || getOngoingVisitId(state) === visitId)
        NavigationService.navigate(MainStackScreen.VISIT_PAGE, { careRecipientId });
      else leaveVisit(state, visitId);
    };
    const discard = () => {
      isDecided.current = true;
      leave();
    };
    // Puts its own question about deleting the concern. `discard` sets the flag before it leaves,
    // or the listener would ask once more.
    const cancel = () => {
      if (!hasEntries()) {
        leave();
        return;
      }
      ask({
        title: t('concerns.cancel_button_with_popup.confirm_delete_concern'),
        confirmText: t('concerns.cancel_button_with_popup.delete_concern'),
        dismissText: t('concerns.cancel_button_with_popup.cancel'),
        isHarmful: true,
        onConfirm: discard,
      });
    };
    return { leave, cancel };
  }, [careRecipientId, visitId, ask, getState, hasEntries, t]);

  return { openForms, exit };
}
