/*
 * Draws one message on a card: picture and title on top, then the changed days and the text, then
 * the sender and the times of sending and reading. Message first works out the sender, the days
 * and the two moments, and leaves out the optional lines that have no value. The subtitle and the
 * rota button ask the store for themselves and draw nothing if it gives no client or no visits.
 * The reader's id and the zone come from the parent.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { readISOSetZone, toTime } from '@/i18n/times/dates';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import type { Communication } from '@/services/records/communications';
import { getRecipientById } from '@/state/careRecipients/careRecipientsSelectors';
import type { RootState } from '@/state/rootState';
import { isCareCircleMember } from '@/state/user/careCircleSelectors';
import { areVisitsEnabledForAgency } from '@/state/visits/visitsSelectors';
import { Button } from '@/ui/buttons/Button';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { Card } from '@/ui/lists/Card';
import { PersonPicture } from '@/ui/lists/PersonPicture';
import { PageContainer } from '@/ui/page/PageContainer';
import { ReadingScrollView } from '@/ui/page/ReadingScrollView';
import { Heading } from '@/ui/text/Heading';
import { I18nText } from '@/ui/text/I18nText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { getChangedDays, getTitle } from './messageTexts';
import { useSender } from './useSender';

/** Whom a message is about. */
function ClientCommunicationSubtitle({ careRecipientId }: { careRecipientId: string }) {
  // The hooks come before the early return, as React needs the same hooks in the same order at
  // each render.
  const { t } = useTranslation();
  const client = useSelector((state: RootState) => getRecipientById(state, careRecipientId));
  // A message can name a client whom the store does not hold. The line is then dropped, and the
  // rest of the message still shows.
  if (!client) return null;
  // A name that is missing becomes an empty text, so the word "undefined" cannot slip into the
  // line.
  const { firstname = '', lastname = '' } = client;
  return (
    <ThemedText regular color="darkGray">
      {t('notifications.client_about_txt')}
      <ThemedText fontWeight="bold">{t('notifications.client_subtitle', { firstname, lastname })}</ThemedText>
    </ThemedText>
  );
}

/** A moment in the agency's zone, as the texts take it. */
function momentOf(text: string | undefined, timezone: string) {
  const date = readISOSetZone(text, timezone);
  // Without a date the falsy value itself is returned, and Message tests for it before drawing the
  // line. Otherwise the object goes whole into i18nOptions, so the texts know its parts by the
  // names date and time.
  return date && { date, time: toTime(date) };
}

/** For those who have a list of visits. */
function ViewRotaButton({ date }: { date: string }) {
  const { t } = useTranslation();
  // Both questions are folded into one boolean, so a change in the store draws the button again
  // only if the answer differs. A care circle member gets no button even where the agency has
  // visits enabled.
  const hasVisits = useSelector(
    (state: RootState) => areVisitsEnabledForAgency(state) && !isCareCircleMember(state),
  );
  if (!hasVisits) return null;
  return (
    <Button
      secondary
      text={t('notifications.view_rota_button.text')}
      icon={<SvgIcon name="ChevronRight" iconColour="darkTeal" />}
      clickHandler={() => NavigationService.navigate(MainStackScreen.VISITS, { date })}
      style={styles.rota}
    />
  );
}

interface Props {
  message: Communication;
  /** The reader's id. */
  me: string;
  /**
   * Decides on which day a moment falls: 23:00 UTC on 13 May is already 14 May in London.
   */
  timezone: string;
}

/** A message of the office, whole. */
export function Message({ message, me, timezone }: Props) {
  const sender = useSender(message);
  // Undefined unless the message is about a rota and has a readable start. That leaves out the
  // line of days and the button to the visits alike.
  const days = getChangedDays(message, timezone);
  const sentAt = momentOf(message.created_at, timezone);
  // read_by holds the time of reading under each reader's id. With no entry for this reader there
  // is no moment, and so no line about it.
  const readAt = momentOf(message.read_by[me], timezone);
  return (
    <PageContainer hasLip>
      <ReadingScrollView contentContainerStyle={styles.page}>
        <Card padding={20} style={styles.card}>
          <View style={styles.head}>
            <PersonPicture person={sender.person} size={pictureSize} />
            <View style={styles.title}>
              <Heading>{getTitle(message)}</Heading>
              {message.care_recipient_id ? (
                <ClientCommunicationSubtitle careRecipientId={message.care_recipient_id} />
              ) : null}
            </View>
          </View>
          <View>
            {days ? (
              <ThemedText fontSize="h5" fontWeight="bold">
                {days}
              </ThemedText>
            ) : null}
            {message.message ? (
              <ThemedText fontSize="h5" regular>
                {message.message}
              </ThemedText>
            ) : null}
          </View>
          <View>
            <ThemedText regular color="darkGray">
              {sender.text}
            </ThemedText>
            {sender.agency ? (
              <ThemedText regular color="darkGray">
                {sender.agency}
              </ThemedText>
            ) : null}
            {sentAt ? (
              <I18nText regular color="darkGray" i18n="notifications.datetime_txt" i18nOptions={sentAt} />
            ) : null}
            {readAt ? (
              <I18nText regular color="darkGray" i18n="notifications.read_at_txt" i18nOptions={readAt} />
            ) : null}
          </View>
          {days && message.update_from ? <ViewRotaButton date={message.update_from} /> : null}
        </Card>
      </ReadingScrollView>
    </PageContainer>
  );
}

/**
 * This and the styles are read when a component renders, after the whole module has run. Used at
 * the top level further up, they would throw.
 */
const pictureSize = 48;

const styles = StyleSheet.create({
  page: { paddingVertical: theme.space.med },
  card: { gap: theme.space.med },
  head: { flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  title: { flex: 1 },
  // The arrow stands behind the text.
  rota: { flexDirection: 'row-reverse' },
});
