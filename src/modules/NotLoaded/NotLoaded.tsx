import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { Button } from '@/ui/buttons/Button';
import { Mascot } from '@/ui/drawings/Mascot';
import { EmptyState } from '@/ui/page/EmptyState';

interface Props {
  /** What is said while there is a connection. */
  text?: string;
  onRetry(): void;
}

/** Stands in place of what nobody could download yet: there may be some. */
export function NotLoaded({ text, onRetry }: Props) {
  const { t } = useTranslation();
  return useSelector(isNetworkAvailable) ? (
    <EmptyState image={<Mascot mood="think" />} title={text ?? t('global.not_loaded')}>
      <Button secondary text={t('global.retry')} clickHandler={onRetry} />
    </EmptyState>
  ) : (
    <EmptyState image={<Mascot mood="sleep" />} title={t('visit_page.not_available_offline')} />
  );
}
