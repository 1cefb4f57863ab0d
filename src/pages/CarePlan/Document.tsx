/*
 * Loads one document of a care plan and shows it as a PDF or as an image that opens in the
 * gallery. The name and type come from the plan in the store, the download link from useFile, and
 * the page needs both. Failures arrive from three sides: the request, a link or type that is of no
 * use, and the viewer itself. The first two are reported by the effect and the last by fail, and
 * all lead to the same page with a reason.
 */
import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useClientOnPage } from '@/modules/ClientAccess/useClientOnPage';
import { CareRecipientContent } from '@/modules/VisitPageHeading/CareRecipientContent';
import { NavigationService } from '@/navigation/navigationService';
import type { PageRoute } from '@/navigation/routeParams';
import { MainStackScreen } from '@/navigation/routes';
import { useFile } from '@/services/records/carePlanFiles';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { getCarePlanByCareRecipientId } from '@/state/carePlan/carePlanSelectors';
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
  const { fileId } = useRoute<PageRoute<'Document'>>().params;
  const careRecipient = useClientOnPage();
  const { carePlan } = useSelector(getCarePlanByCareRecipientId(careRecipient.id));
  // May be undefined while useFile has its data already, for the two don't come from the same
  // place. The title then falls back on a general word, and kind stays undefined.
  const file = carePlan?.files.find(({ care_plan_item_id }) => care_plan_item_id === fileId);
  const title = file?.filename ?? t('care_recipient_details.documents');
  const { data, error, retry } = useFile(careRecipient.id, fileId);
  // Set by the viewers alone: a link can be there and its content still fail to show.
  const [hasFailed, setHasFailed] = useState(false);
  useScreenView('View document - Care Planning', () => ({ care_recipient_id: careRecipient.id }));

  // Kept stable, because the effect below depends on it and would otherwise report the same
  // failure again after each render.
  const handleError = useCallback(
    (failure: unknown) => void dispatch(reportError(failure, { message: t('global.not_loaded') })),
    [dispatch, t],
  );
  // Reports directly and not through the effect, which knows nothing of hasFailed.
  const fail = (failure: unknown) => {
    setHasFailed(true);
    handleError(failure);
  };
  const url = data?.download_url;
  const type = file?.mime_type;
  const kind = type && getDocumentKind(type);
  // The request went well but brought no link. While data is still undefined this is false, so
  // that loading is not taken for a failure.
  const isWithoutLink = !!data && !url;
  // One report at a time, the request's own error first. The type is questioned only when there is
  // a link, since without one it makes no difference.
  useEffect(() => {
    if (error) handleError(error);
    else if (isWithoutLink) handleError(new Error('Cannot open file for user, no download URL.'));
    else if (url && !kind) handleError(new Error(`Cannot open document of type ${type}`));
  }, [error, isWithoutLink, url, kind, type, handleError]);

  const above = <CareRecipientContent careRecipient={careRecipient} />;
  // An error ends the waiting too, or a failed request would leave the indicator turning.
  if (!data && !error) {
    return (
      <PageContainer>
        <PageHeading above={above} title={title} />
        <LoadingIndicator size="large" />
      </PageContainer>
    );
  }
  // The error itself is not asked about: with a link and a known kind at hand, the document shows.
  if (!url || !kind || hasFailed) {
    // The flag has to be cleared as well, or this page would stay even after a new link has
    // arrived. Where the kind is unknown no retry is offered, because loading the link again
    // doesn't change the type that the plan gives.
    const tryAgain = () => {
      setHasFailed(false);
      retry();
    };
    return (
      <ReasonPage
        above={above}
        title={title}
        reason={t('care_plan.documents.error')}
        mood="think"
        onRetry={kind ? tryAgain : undefined}
      />
    );
  }
  return (
    <PageContainer>
      <PageHeading above={above} title={title} />
      {kind === 'pdf' ? (
        <PdfView uri={url} documentId={fileId} accessibilityLabel={title} onError={fail} />
      ) : (
        <Touchable
          aria-label={title}
          onPress={() =>
            NavigationService.navigate(MainStackScreen.GALLERY, {
              careRecipientId: careRecipient.id,
              images: [{ source: { uri: url } }],
            })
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
