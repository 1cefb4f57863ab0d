/*
 * Explains why planned visits are missing, according to the connection. Online it reports an error
 * and offers to try again; offline it only says that they are not available.
 */
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { Button } from '@/ui/Button';
import { EmptyState } from '@/ui/EmptyState';
import type { KitProps } from '@/ui/kitProps';
import { Mascot } from '@/ui/Mascot';

/** Stands in place of planned visits that nobody could download yet: there may be some. */
export function VisitsNotLoaded({ onRetry, style }: KitProps & { onRetry(): void }) {
  const { t } = useTranslation();
  // There is no button offline, as a download could not succeed; useRota starts one itself when
  // the connection returns.
  return useSelector(isNetworkAvailable) ? (
    <EmptyState
      image={<Mascot mood="think" />}
      subtitle={t('visits.rota_navigation.planned_visits.error')}
      style={style}
    >
      <Button secondary text={t('global.retry')} clickHandler={onRetry} />
    </EmptyState>
  ) : (
    <EmptyState
      image={<Mascot mood="sleep" />}
      subtitle={t('visit_page.not_available_offline')}
      style={style}
    />
  );
}
