/*
 * Lists the files named in a client's care plan and opens the page of the one that is tapped. The
 * list is read from the store and so stays readable offline, while opening a file needs the
 * network. That is why the connection decides both how the rows look and whether a tap leads
 * anywhere.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { useClientOnPage } from '@/modules/ClientAccess/useClientOnPage';
import { OfflineStatus } from '@/modules/NetworkStatus/OfflineStatus';
import { CareRecipientHeading } from '@/modules/VisitPageHeading/CareRecipientHeading';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getCarePlanByCareRecipientId } from '@/state/carePlan/carePlanSelectors';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { PageContainer } from '@/ui/page/PageContainer';
import { useStickyHead } from '@/ui/screen/useStickyHead';
import { getIconForMimeType } from './fileIcons';

/** The documents of a client's plan. Their names are on the phone, they themselves are not. */
function Documents() {
  const { t } = useTranslation();
  const careRecipient = useClientOnPage();
  const { carePlan } = useSelector(getCarePlanByCareRecipientId(careRecipient.id));
  // One value for the quiet look of the rows and for the check in open, so that the two agree.
  const isOnline = !!useSelector(isNetworkAvailable);
  useScreenView('Access documents - Care Planning', () => ({ care_recipient_id: careRecipient.id }));
  // Called with an id while rendering, it returns the handler for that row. Each handler keeps the
  // connection state of its render, and a change of the network renders the rows anew.
  const open = (fileId: string) => () => {
    // The page that opens gets ids, not the file: it finds the name and type in the plan and asks
    // for the link itself.
    const document = { careRecipientId: careRecipient.id, fileId };
    if (isOnline) NavigationService.navigate(MainStackScreen.CARE_PLAN_DOCUMENT, document);
  };
  // Without a plan there are no rows, but the heading and the offline message still show. The hook
  // inside the markup runs at each render, as no return comes before it; an early return added
  // above would break the order of hooks.
  return (
    <PageContainer>
      <ScrollView stickyHeaderIndices={useStickyHead()}>
        <CareRecipientHeading careRecipient={careRecipient} title={t('care_recipient_details.documents')} />
        <OfflineStatus message={t('care_plan.documents.offline')} />
        {carePlan?.files.map((file) => (
          <PressableListItem
            key={file.care_plan_item_id}
            icon={getIconForMimeType(file.mime_type)}
            isIconQuiet
            label={file.filename}
            accessibilityLabel={t('spoken.view_document')}
            isQuiet={!isOnline}
            onPress={open(file.care_plan_item_id)}
          />
        ))}
      </ScrollView>
    </PageContainer>
  );
}

export default withProfiler(Documents, { name: 'Documents' });
