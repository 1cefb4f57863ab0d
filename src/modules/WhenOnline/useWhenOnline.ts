import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { useAsk } from '@/modules/Questions/useAsk';
import { isNetworkAvailable } from '@/state/app/appSelectors';

/** What the texts of the explanation begin with. */
export type OfflineTexts = 'profile_page.view_annual_leave_offline' | 'profile_page.view_timesheet_offline';

/** Opens what lives on the web only; without a connection it says so instead. */
export function useWhenOnline(offlineTexts: OfflineTexts, open: () => void): () => void {
  const { t } = useTranslation();
  const ask = useAsk();
  const explain = () =>
    ask({
      title: t(`${offlineTexts}_title`),
      subtitle: t(`${offlineTexts}_body`),
      confirmText: t(`${offlineTexts}_ok`),
      dismissText: null,
    });
  return useSelector(isNetworkAvailable) ? open : explain;
}
