import { EmptyState } from '@/ui/EmptyState';
import { PageContainer } from '@/ui/PageContainer';
import { capitalise } from '@/utils/capitalise';

/** A page of a later feature; `npm run todo` lists them. */
export const placeholderPage = (_feature: string, what: string) =>
  function PlaceholderPage() {
    return (
      <PageContainer hasLip>
        <EmptyState title={capitalise(what)} subtitle="This page is not there yet." />
      </PageContainer>
    );
  };
