import { useRoute } from '@react-navigation/native';
import { EmptyState } from '@/ui/EmptyState';

/** A page that an open issue will build; `npm run todo` lists them. */
export function placeholderPage(_issue: string, what: string) {
  return function PlaceholderPage() {
    return <EmptyState title={useRoute().name} subtitle={what} />;
  };
}
