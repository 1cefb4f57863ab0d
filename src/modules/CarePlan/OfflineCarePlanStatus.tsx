import { useTranslation } from 'react-i18next';
import { OfflineStatus } from '@/modules/NetworkStatus/OfflineStatus';

/** For pages that show what is agreed about a client's care: it may have changed since the phone was last online. */
export function OfflineCarePlanStatus() {
  const { t } = useTranslation();
  return <OfflineStatus message={t('tasks.offline_status')} />;
}
