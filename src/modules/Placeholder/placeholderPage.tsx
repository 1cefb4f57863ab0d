import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { EmptyState } from '@/ui/EmptyState';
import { HeaderBackButton } from '@/ui/HeaderBackButton';
import { PageContainer } from '@/ui/PageContainer';
import { theme } from '@/ui/theme';
import { capitalise } from '@/utils/capitalise';

const Notice = ({ what }: { what: string }) => (
  <EmptyState title={capitalise(what)} subtitle="This page is not there yet." />
);

/** A page of a later feature; `npm run todo` lists them. */
export const placeholderPage = (_feature: string, what: string) =>
  function PlaceholderPage() {
    return (
      <PageContainer hasLip>
        <Notice what={what} />
      </PageContainer>
    );
  };

/** The same for a page that will bring its own header. */
export const placeholderStack = (_feature: string, what: string) =>
  function PlaceholderStack() {
    const { goBack } = useNavigation();
    return (
      <PageContainer>
        <HeaderBackButton onPress={goBack} style={styles.back} />
        <Notice what={what} />
      </PageContainer>
    );
  };

const styles = StyleSheet.create({ back: { alignSelf: 'flex-start', margin: theme.space.xs } });
