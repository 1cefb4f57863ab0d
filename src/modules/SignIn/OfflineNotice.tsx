import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { Callout } from '@/ui/Callout';

export function OfflineNotice() {
  const { t } = useTranslation();
  if (useSelector(isNetworkAvailable)) return null;
  return <Callout title={t('login_page.offline_title')} content={t('login_page.offline_warning_text')} />;
}
