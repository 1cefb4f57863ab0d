import { useTranslation } from 'react-i18next';
import { ListHeading } from '@/ui/text/ListHeading';

interface Props {
  searchText: string;
  count: number;
}

/** Above what a search has found: read out while the carer still types. */
export function SearchNews({ searchText, count }: Props) {
  const { t } = useTranslation();
  if (!searchText.trim()) return null;
  return (
    <ListHeading isNews>{`${t('wellbeing_report.fluid_intake.search_results')} (${count})`}</ListHeading>
  );
}
