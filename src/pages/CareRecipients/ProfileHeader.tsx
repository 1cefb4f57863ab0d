/*
 * Heads a client's page with picture, name, age and up to two links into the client's details.
 * Everything is worked out from the one record at each drawing; nothing is kept here. The links
 * appear only when the record gives a reason, and each opens the same screen at a different
 * section.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AdvanceCarePlanningDecisionInPlace } from '@/domain/careRecipients';
import { getFullname } from '@/domain/personNames';
import { getNow, readISO } from '@/i18n/times/dates';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { PersonPicture } from '@/ui/lists/PersonPicture';
import { Pill } from '@/ui/lists/Pill';
import { HeadSheet } from '@/ui/page/HeadSheet';
import { useTitleSize } from '@/ui/screen/useTitleSize';
import { PageTitle } from '@/ui/text/PageTitle';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { SectionKeys } from './aboutMe';
import { textOf } from './clientFacts';

/** Full years since a calendar day, wherever the phone is; 0 for what is no day of the past. */
export function yearsSince(date: string | null | undefined): number {
  const day = readISO(date);
  const today = getNow();
  // Keeps the calendar day and changes only the zone: 1 May stays 1 May where the phone is. A
  // plain conversion could move it to 30 April and make somebody a year older a day too early.
  const birthday = day?.setZone(today.zone, { keepLocalTime: true });
  // Rounded down: the day before an 80th birthday gives 79. A day in the future would be negative
  // and becomes 0, as does a missing date.
  return birthday ? Math.max(0, Math.floor(today.diff(birthday, 'years').years)) : 0;
}

interface LinkProps {
  text: string;
  accessibilityLabel: string;
  testID: string;
  onPress(): void;
}

/**
 * The spoken label tells where a press leads, and the short text on the pill is passed on as the
 * value.
 */
const Link = ({ text, accessibilityLabel, testID, onPress }: LinkProps) => (
  <Touchable
    testID={testID}
    aria-label={accessibilityLabel}
    aria-valuetext={text}
    onPress={onPress}
    style={styles.link}
  >
    <Pill text={text} color={theme.brand[0]} textColor="darkBlue" paddingX="sm" paddingY="xxs" />
  </Touchable>
);

/** A longer name in large letters would fill the page's head, which stays in sight. */
const longestLarge = 30;

/** Who it is, and the way to what can be a matter of life and death. */
export function ProfileHeader({ careRecipient }: { careRecipient: CareRecipientRecord }) {
  const { t } = useTranslation();
  const name = getFullname(careRecipient);
  const titleSize = useTitleSize();
  const years = yearsSince(careRecipient.date_of_birth);
  // Any gap on the way, such as no planning at all, gives undefined and so no link. A missing link
  // therefore does not tell "not in place" from "not recorded".
  const isDnacprInPlace =
    careRecipient.advance_care_planning?.dnacpr?.in_place === AdvanceCarePlanningDecisionInPlace.IN_PLACE;
  // Returns the handler instead of navigating, so it can be called while drawing with the section
  // already chosen.
  const open = (sectionToOpen: SectionKeys) => () =>
    NavigationService.navigate(MainStackScreen.ABOUT_ME, {
      careRecipientId: careRecipient.id,
      sectionToOpen,
    });
  // A name of 31 letters gets "h4", one of 30 the screen's own title size. An age of 0 is left
  // out, which covers unknown dates and babies under one; 1 takes the singular text, 2 and more
  // the other.
  return (
    <HeadSheet style={styles.head}>
      <PersonPicture testID="profile-image" person={careRecipient} size={theme.imageSizes.lg} />
      <View style={styles.texts}>
        <PageTitle testID="full-name" fontSize={name.length > longestLarge ? 'h4' : titleSize}>
          {name}
        </PageTitle>
        {years > 0 ? (
          <ThemedText testID="age-in-years" regular color="darkGray">
            {t(`care_recipient_details.profile_header.${years > 1 ? 'age_other' : 'age'}`, { years })}
          </ThemedText>
        ) : null}
        <View style={styles.links}>
          {isDnacprInPlace ? (
            <Link
              testID="dnacpr-link"
              text={t('care_recipient_details.profile_header.dnacpr')}
              accessibilityLabel={t('care_recipient_details.profile_header.view_about_me_future_planning')}
              onPress={open(SectionKeys.FUTURE_PLANNING)}
            />
          ) : null}
          {textOf(careRecipient.allergies) ? (
            <Link
              testID="allergies-link"
              text={t('care_recipient_details.profile_header.allergies')}
              accessibilityLabel={t('care_recipient_details.profile_header.view_about_me_clinical_details')}
              onPress={open(SectionKeys.CLINICAL_DETAILS)}
            />
          ) : null}
        </View>
      </View>
    </HeadSheet>
  );
}

/**
 * The pill is smaller than a finger needs, so the area around it is widened to a full touch
 * target.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: theme.space.med },
  texts: { flex: 1 },
  links: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.space.xs },
  link: { minHeight: theme.touchTarget, minWidth: theme.touchTarget, justifyContent: 'center' },
});
