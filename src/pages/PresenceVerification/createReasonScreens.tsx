/*
 * Makes the two pages a carer uses when no code can be given: a list of reasons and a page for a
 * written note. The options supply what differs between the two methods, namely the title, the
 * reasons, the form of the proof and the route of the note. A listed reason is answered at once,
 * whereas "other_reason" first leads to the note, which then gives the answer. Both pages share
 * useReasons for the presence check and its analytics, and events about a forced check follow only
 * an answer that was taken.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { PresenceVerificationMethod } from '@/domain/presenceVerification';
import { i18n, type NameIn, type TranslationKey } from '@/i18n/i18n';
import { NoteTakingScreen } from '@/modules/NoteTaking/NoteTakingScreen';
import { NavigationService } from '@/navigation/navigationService';
import AnalyticsService from '@/services/vendors/analytics';
import type { Proof } from '@/state/visit/presenceVerificationActions';
import { iconPaths } from '@/ui/drawings/iconPaths';
import { AnswerList } from '@/ui/fields/AnswerList';
import { Form } from '@/ui/fields/Form';
import { SelectorItem } from '@/ui/fields/SelectorItem';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import type { OTPPresenceVerificationScreen } from './otpScreens';
import type { QRPresenceVerificationScreen } from './qrScreens';
import { type PresencePageProps, usePresenceCheck } from './usePresenceCheck';

/**
 * Both proofs that rest on a code; a position has no page of reasons here.
 */
type CodeMethod = 'otp' | 'qr';

/**
 * Has to equal the OTHER_REASON value in the callers' lists, or that choice would be answered
 * without a note.
 */
const other = 'other_reason';

/** Product analytics gets the same words from everybody. */
const inEnglish = i18n.getFixedT('en-GB');

/**
 * `Method` ties createProof to the proof of the same method, so a QR proof cannot be returned for
 * 'otp'.
 */
interface Options<Method extends CodeMethod, Reason extends string> {
  method: Method;
  title: TranslationKey;
  reasons: readonly Reason[];
  /** What is recorded in place of a code. */
  createProof(reason: Reason | typeof other, note?: string): Proof<Method>;
  /** Where the carer says "other_reason" in own words. */
  noteScreen:
    | typeof OTPPresenceVerificationScreen.OTP_UNABLE_TO_ENTER_OTP_REASON_NOTE
    | typeof QRPresenceVerificationScreen.QR_UNABLE_TO_SCAN_REASON_NOTE;
}

/** For a carer who has no code to give: a choice of reasons, and a note. */
export function createReasonScreens<
  Method extends CodeMethod,
  Reason extends NameIn<'presence_verification.reasons'>,
>(options: Options<Method, Reason>) {
  // Call this once at module level, as both stacks do. Called during render, it would make new
  // component types each time, and React would remount the pages and lose a half-written note.
  const { method, title, reasons, createProof, noteScreen } = options;
  const isScan = method === PresenceVerificationMethod.QR;

  function useReasons({ route: { params } }: PresencePageProps) {
    const { isVisitActive, ids, direction, answer } = usePresenceCheck(method, params);
    // With method 'qr' and a direction of 'in' this reads "forced QR check in".
    const forced = `forced ${method.toUpperCase()} check ${direction}`;
    const track = (event: string) => void AnalyticsService.track(`${event} - Secure Check In`, ids);
    const { visit_id: visitId, care_recipient_id: careRecipientId } = ids;
    return {
      isVisitActive,
      trackReason: (label: string) => track(`Submit reason for ${forced} - ${label}`),
      trackNote: () => track(`Submit additional reason for ${forced}`),
      // Sent for QR alone, with the two ids under camelCase names, unlike the events that go
      // through `track`.
      trackForce() {
        const event = `Force check ${direction} without scanning QR code - Secure Check In`;
        if (isScan) void AnalyticsService.track(event, { visitId, careRecipientId });
      },
      answer,
    };
  }

  function ReasonsPage(page: PresencePageProps) {
    const { isVisitActive, trackReason, trackForce, answer } = useReasons(page);
    const { t } = useTranslation();
    const choose = (reason: Reason) => {
      // The label goes to analytics; the list below shows the same key in the carer's language.
      const label = inEnglish(`presence_verification.reasons.${reason}`);
      // Nothing is answered yet on this branch. The params go along because the note page runs a
      // presence check of its own with them.
      if (reason === other) {
        if (isScan) trackReason(label);
        // No note is passed, so the proof has no note field. If the answer is not taken, neither
        // event is sent.
        NavigationService.navigate(noteScreen, page.route.params);
      } else if (answer(createProof(reason))) {
        trackReason(label);
        trackForce();
      }
    };
    // Below the hooks, so that their order stays the same when the visit ends.
    if (!isVisitActive) return null;
    return (
      <PageContainer>
        <ScrollView contentContainerStyle={styles.content}>
          <PageHeading
            title={t(title)}
            subtitle={t('presence_verification.reasons.subtitle')}
            question={{ icon: iconPaths.Help }}
          />
          <AnswerList>
            {reasons.map((reason) => (
              <SelectorItem key={reason} onPress={() => choose(reason)}>
                {t(`presence_verification.reasons.${reason}`)}
              </SelectorItem>
            ))}
          </AnswerList>
        </ScrollView>
      </PageContainer>
    );
  }

  function NotePage(page: PresencePageProps) {
    const { t } = useTranslation();
    const { isVisitActive, trackNote, trackForce, answer } = useReasons(page);
    // The result tells the form whether the note was taken: false when `answer` declines it, and
    // then nothing is tracked.
    const submit = ({ note }: { note: string }) => {
      if (!answer(createProof(other, note))) return false;
      trackNote();
      trackForce();
      return true;
    };
    if (!isVisitActive) return null;
    return (
      <Form initialValues={{ note: '' }} onSubmit={submit}>
        <NoteTakingScreen
          required
          heading={{
            showActiveVisitInfo: false,
            title: t('presence_verification.reasons.note_title'),
            subtitle: t('presence_verification.reasons.note_subtitle'),
          }}
          textAreaPlaceholder={t('presence_verification.reasons.note_placeholder')}
          buttonTitle={t('presence_verification.reasons.note_submit')}
        />
      </Form>
    );
  }

  return { ReasonsPage, NotePage };
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
