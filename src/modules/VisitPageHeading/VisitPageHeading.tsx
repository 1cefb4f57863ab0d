/*
 * Chooses whom a page of a visit names and where the name stands. The client comes from the page's
 * context if that holds an id, otherwise from the current visit. Two flags then decide whether
 * PlainPageHeading gets a title, the client's block above it, or both; with neither, at most the
 * banner for several visits is left. The planned times go under the title only where the page is
 * about the current visit.
 */
import { memo, useContext } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { AgencyPermissions } from '@/domain/permissions';
import { getFullname } from '@/domain/personNames';
import { haveSameTimes } from '@/i18n/texts/visitTimes';
import { InProgressActivitiesBanner } from '@/modules/InProgressVisits/InProgressActivitiesBanner';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { CareRecipientIdContext } from '@/services/vendors/useScreenView';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';
import { getAllStartedOngoingVisits } from '@/state/visit/startedVisitsSelectors';
import { getTimesToTell } from '@/state/visit/plannedTimesSelectors';
import { getCurrentVisitRecipient, getOngoingVisit } from '@/state/visit/visitSelectors';
import { PlainPageHeading, type PlainPageHeadingProps } from '@/ui/page/PlainPageHeading';
import { theme } from '@/ui/theme';
import { useToday } from '@/ui/timing/useToday';
import { CareRecipientContent } from './CareRecipientContent';
import { visitTimesLine } from './visitTimesLine';

interface Props extends PlainPageHeadingProps {
  /**
   * Without it no client is named: only a title of the page's own brings up a heading.
   */
  showLinkToVisitsPage: boolean;
}

/** Says on every screen of a visit whose visit it is, and leads to the others in progress. */
export const VisitPageHeading = memo(function VisitPageHeading({
  showLinkToVisitsPage,
  title,
  subtitle,
  above,
  ...heading
}: Props) {
  const { t } = useTranslation();
  // A form about somebody may outlast the moment when the carer goes on with another client.
  const careRecipientId = useContext(CareRecipientIdContext);
  const visited = useSelector(getCurrentVisitRecipient);
  const named = useSelector((state: RootState) => getRecipientById(state, careRecipientId));
  // An id that finds no record leaves this empty. It must not fall back on the visited client, or
  // the page would carry the wrong name.
  const careRecipient = careRecipientId ? named : visited;
  // Compared by content, so that other changes in the store don't redraw the heading while the
  // times stay the same.
  const told = useSelector(
    (state: RootState) => getTimesToTell(state, getOngoingVisit(state)),
    haveSameTimes,
  );
  // A page that was left open over the weekend would take Friday's visit for today's.
  useToday();
  const isAboutVisit = !!visited && visited.id === careRecipient?.id;
  // A page with its own title keeps its own subtitle.
  const times = told && isAboutVisit && !title ? visitTimesLine(told) : undefined;
  const hasSeveralVisits = useSelector((state: RootState) => getAllStartedOngoingVisits(state).length > 1);
  const isMultiClient = useHasPermission(AgencyPermissions.MULTI_CLIENT_CHECK_IN);
  // With the permission and one visit, the client stands above "Visit with ...". With two visits
  // that title is dropped and the client's block becomes the title. Without the permission the
  // block shows only for a client other than the visited one.
  const showsRecipient =
    showLinkToVisitsPage && careRecipient && (isMultiClient || careRecipient.id !== visited?.id);
  // Of several visits, the page always names its own.
  const showsHeading = title || (showLinkToVisitsPage && !(hasSeveralVisits && showsRecipient));
  // In the subtitle the times come first. Otherwise null means none, while undefined or an empty
  // text brings the default prompt, and only under a title.
  return (
    <>
      {hasSeveralVisits ? <InProgressActivitiesBanner /> : null}
      {showsHeading || showsRecipient ? (
        <PlainPageHeading
          testID="visit-page-heading"
          {...heading}
          style={[heading.style, hasSeveralVisits && styles.belowBanner]}
          above={
            <>
              {showsRecipient ? (
                <CareRecipientContent careRecipient={careRecipient} isTitle={!showsHeading} />
              ) : null}
              {above}
            </>
          }
          title={
            showsHeading
              ? title || t('visit_page.visit_with_cr_name', { careRecipientName: getFullname(careRecipient) })
              : undefined
          }
          subtitle={
            times || (showsHeading && subtitle !== null ? subtitle || t('visit_page.select_options') : null)
          }
        />
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({ belowBanner: { paddingTop: theme.space.sm } });
