/*
 * Shows what is known about one client, one section at a time. The client, the agency's country,
 * the phone number flag and the state of the key contacts go into getAboutMe, which gives a list
 * of subsections for each SectionKeys value. SectionNav offers the sections whose list has
 * entries, and Section draws the open one, with the key contacts passed beside it. Which section
 * is open is local state, started from the route and changed by SectionNav. The contacts come from
 * the store, filled by a download that needs both a connection and the permission.
 */
import { useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { useClientOnPage } from '@/modules/ClientAccess/useClientOnPage';
import { useOnReturn } from '@/modules/OnReturn/useOnReturn';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { CareRecipientContent } from '@/modules/VisitPageHeading/CareRecipientContent';
import type { PageRoute } from '@/navigation/routeParams';
import AnalyticsService from '@/services/vendors/analytics';
import { useScreenView } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getFamilyMembers } from '@/state/familyMembers/familyMembersActions';
import { getRecipientFamilyMembers } from '@/state/familyMembers/familyMembersSelectors';
import { orvaneFeatureFlagEnabledForAgency } from '@/state/orvaneFeatureFlags/orvaneFeatureFlagsSelectors';
import { OrvaneFeatureFlag } from '@/state/orvaneFeatureFlags/orvaneFeatureFlagsTypes';
import type { RootState } from '@/state/rootState';
import { getCurrentUserAgencyCountry } from '@/state/user/userSelectors';
import { HeadSheet } from '@/ui/page/HeadSheet';
import { PageContainer } from '@/ui/page/PageContainer';
import { theme } from '@/ui/theme';
import { getAboutMe, SectionKeys } from './aboutMe';
import { isKeyContact, type LoadedContacts } from './KeyContacts';
import { Section } from './Section';
import { SectionNav } from './SectionNav';

/** Those whom the carer may see. While they load, and when they could not be had, nobody is to take it for none. */
function useKeyContacts(careRecipientId: string): LoadedContacts {
  const dispatch = useDispatch();
  const isOnline = !!useSelector(isNetworkAvailable);
  const { VIEW_KEY_CONTACTS_IN_APPLICATION } = RecipientPermissionTemplate;
  const maySee = useHasPermission(VIEW_KEY_CONTACTS_IN_APPLICATION, careRecipientId);
  // Rebuilt when the connection, the permission or the client changes, and the effect below hangs
  // on it. A phone that comes back online therefore asks again by itself. Offline or without the
  // permission it does nothing.
  const download = useCallback(() => {
    if (isOnline && maySee) dispatch(getFamilyMembers(careRecipientId));
  }, [isOnline, maySee, careRecipientId, dispatch]);
  useEffect(download, [download]);
  useOnReturn(download);
  const family = useSelector((state: RootState) => getRecipientFamilyMembers(state, careRecipientId));
  // Without the permission the answer is an empty list, neither 'loading' nor 'not loaded', so the
  // page treats the client as one without key contacts.
  if (!maySee) return [];
  // On the first render the store may have no entry yet, as the effect that asks for it runs after
  // drawing. Being online then counts as loading, which keeps 'not loaded' from flashing up.
  const isOnItsWay = family ? family.loading : isOnline;
  // Once there has been a sync, the loading flag no longer matters: the contacts already held stay
  // on show during a later download.
  if (!family?.lastSyncAt) return isOnItsWay ? 'loading' : 'not loaded';
  return family.familyMembers.filter(isKeyContact);
}

/** What the agency knows about a client as a person. */
function AboutMe() {
  const { t } = useTranslation();
  const { sectionToOpen } = useRoute<PageRoute<'AboutMe'>>().params;
  const careRecipient = useClientOnPage();
  const { id } = careRecipient;
  const country = useSelector(getCurrentUserAgencyCountry);
  const hidesPhoneNumbers = useSelector((state: RootState) =>
    orvaneFeatureFlagEnabledForAgency(state, OrvaneFeatureFlag.HIDE_RECIPIENT_PHONE_NUMBER, true),
  );
  const keyContacts = useKeyContacts(id);
  // The route's section is only the starting value; a change of the parameter while the page is
  // mounted does not move the open section.
  const [openSection, setOpenSection] = useState<SectionKeys>(sectionToOpen ?? SectionKeys.PERSONAL_DETAILS);
  useScreenView('View About Me - About me', () => ({ care_recipient_id: id }));

  const trackSection = (section: SectionKeys) =>
    void AnalyticsService.track('View section - About Me', { care_recipient_id: id, section });
  // Reads the current client and section without making them dependencies, so the effect below
  // runs once for each mount. Only a section named by the route is tracked here; falling back to
  // PERSONAL_DETAILS sends nothing.
  const trackOpening = useEffectEvent(() => {
    if (sectionToOpen) trackSection(sectionToOpen);
  });
  useEffect(() => trackOpening(), []);

  // A text has a length too: 'loading' gives 7 and 'not loaded' 10, so both count as having
  // contacts. Only an empty list gives false, which keeps unknown apart from none.
  const hasKeyContacts = keyContacts.length > 0;
  const sections = getAboutMe(careRecipient, t, { country, hidesPhoneNumbers, hasKeyContacts });
  return (
    <PageContainer>
      <HeadSheet style={styles.head}>
        <View style={styles.person}>
          <CareRecipientContent isTitle careRecipient={careRecipient} />
        </View>
        <SectionNav
          sections={Object.values(SectionKeys).filter((section) => sections[section].length > 0)}
          openSection={openSection}
          onClick={(section) => {
            trackSection(section);
            setOpenSection(section);
          }}
        />
      </HeadSheet>
      <Section
        key={openSection}
        subsections={sections[openSection]}
        recipient={careRecipient}
        keyContacts={keyContacts}
      />
    </PageContainer>
  );
}

export default withProfiler(AboutMe, { name: 'AboutMe' });

const styles = StyleSheet.create({
  head: { paddingHorizontal: 0, paddingBottom: theme.space.xs },
  person: { paddingHorizontal: theme.space.med },
});
