import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CareRecipientContent } from '@/modules/VisitPageHeading/CareRecipientContent';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { useFile } from '@/services/records/carePlanFiles';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { reportError } from '@/state/errorStore/errorStoreActions';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { PdfView } from '@/ui/media/PdfView';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { ReasonPage } from '@/ui/page/ReasonPage';
import { Touchable } from '@/ui/touch/Touchable';
import { getDocumentKind } from './fileIcons';

/** One document of a client's plan, loaded for as long as the page is open. */
function Document() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { careRecipient, file } = useRoute<PageRoute<'Document'>>().params;
  const { data, error, retry } = useFile(careRecipient.id, file.care_plan_item_id);
  const [hasFailed, setHasFailed] = useState(false);
  useScreenView('View document - Care Planning', () => ({ care_recipient_id: careRecipient.id }));

  const handleError = useCallback(
    (failure: unknown) =>
      void dispatch(reportError(failure, { message: 'There was an issue downloading the document.' })),
    [dispatch],
  );
  const fail = (failure: unknown) => {
    setHasFailed(true);
    handleError(failure);
  };
  const url = data?.download_url;
  const kind = getDocumentKind(file.mime_type);
  const isWithoutLink = !!data && !url;
  useEffect(() => {
    if (error) handleError(error);
    else if (isWithoutLink) handleError(new Error('Cannot open file for user, no download URL.'));
    else if (url && !kind) handleError(new Error(`Cannot open document of type ${file.mime_type}`));
  }, [error, isWithoutLink, url, kind, file.mime_type, handleError]);

  const above = <CareRecipientContent careRecipient={careRecipient} />;
  if (!data && !error) {
    return (
      <PageContainer>
        <PageHeading above={above} title={file.filename} />
        <LoadingIndicator size="large" />
      </PageContainer>
    );
  }
  if (!url || !kind || hasFailed) {
    const tryAgain = () => {
      setHasFailed(false);
      retry();
    };
    return (
      <ReasonPage
        above={above}
        title={file.filename}
        reason={t('care_plan.documents.error')}
        mood="think"
        onRetry={kind && tryAgain}
      />
    );
  }
  return (
    <PageContainer>
      <PageHeading above={above} title={file.filename} />
      {kind === 'pdf' ? (
        <PdfView
          uri={url}
          documentId={file.care_plan_item_id}
          accessibilityLabel={file.filename}
          onError={fail}
        />
      ) : (
        <Touchable
          aria-label={file.filename}
          onPress={() =>
            NavigationService.navigate(MainStackScreen.GALLERY, { images: [{ source: { uri: url } }] })
          }
          style={styles.page}
        >
          <Image
            source={{ uri: url }}
            resizeMode="contain"
            onError={({ nativeEvent }) => fail(new Error(String(nativeEvent.error)))}
            style={styles.image}
          />
        </Touchable>
      )}
    </PageContainer>
  );
}

export default withProfiler(Document, { name: 'Document' });

const styles = StyleSheet.create({ page: { height: '80%' }, image: { width: '100%', height: '100%' } });
