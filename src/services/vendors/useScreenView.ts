import { useNavigation } from '@react-navigation/native';
import { createContext, useCallback, useContext, useEffect, useRef } from 'react';
import AnalyticsService from './analytics';

type Properties = Record<string, unknown>;

/** Whom and which visit the screens below are about, for their events. */
export const CareRecipientIdContext = createContext<string | null>(null);
export const VisitIdContext = createContext<string | null>(null);

/**
 * Tells product analytics that the screen shows: when it opens, and on each return to it. Nothing is sent when there are
 * no properties. Gives a function that tells it once more. With `useV2` the event has the plain name.
 */
export function useScreenView(
  name: string,
  getProperties: () => Properties | undefined,
  { atOpening = true, useV2 = false } = {},
): () => void {
  const navigation = useNavigation();
  const care_recipient_id = useContext(CareRecipientIdContext) || undefined;
  const visit_id = useContext(VisitIdContext) || undefined;
  const latest = useRef(getProperties);
  useEffect(() => {
    latest.current = getProperties;
  });
  const send = useCallback(() => {
    const properties = latest.current();
    if (!properties) return;
    const track = useV2 ? AnalyticsService.trackV2 : AnalyticsService.track;
    void track(name, {
      ...(care_recipient_id && { care_recipient_id }),
      ...(visit_id && { visit_id }),
      ...properties,
    });
  }, [name, useV2, care_recipient_id, visit_id]);

  useEffect(() => {
    if (atOpening) send();
  }, [atOpening, send]);
  useEffect(() => {
    let wasLeft = false;
    const subscriptions = [
      navigation.addListener('blur', () => (wasLeft = true)),
      navigation.addListener('focus', () => {
        if (wasLeft) send();
      }),
    ];
    return () => subscriptions.forEach((unsubscribe) => unsubscribe());
  }, [navigation, send]);
  return send;
}
