import { ScrollView, StyleSheet } from 'react-native';
import { PresenceVerificationMethod } from '@/domain/presenceVerification';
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

type CodeMethod = 'otp' | 'qr';

const other = 'other_reason';

interface Options<Method extends CodeMethod, Reason extends string> {
  method: Method;
  title: string;
  /** The reasons to choose from, with the texts of their buttons. */
  reasons: [reason: Reason, label: string][];
  /** What is recorded in place of a code. */
  createProof(reason: Reason | typeof other, note?: string): Proof<Method>;
  /** Where the carer says "other_reason" in own words. */
  noteScreen:
    | typeof OTPPresenceVerificationScreen.OTP_UNABLE_TO_ENTER_OTP_REASON_NOTE
    | typeof QRPresenceVerificationScreen.QR_UNABLE_TO_SCAN_REASON_NOTE;
}

/** For a carer who has no code to give: a choice of reasons, and a note. */
export function createReasonScreens<Method extends CodeMethod, Reason extends string>(
  options: Options<Method, Reason>,
) {
  const { method, title, reasons, createProof, noteScreen } = options;
  const isScan = method === PresenceVerificationMethod.QR;

  function useReasons({ route: { params } }: PresencePageProps) {
    const { isVisitActive, ids, direction, answer } = usePresenceCheck(method, params);
    const forced = `forced ${method.toUpperCase()} check ${direction}`;
    const track = (event: string) => void AnalyticsService.track(`${event} - Secure Check In`, ids);
    const { visit_id: visitId, care_recipient_id: careRecipientId } = ids;
    return {
      isVisitActive,
      trackReason: (label: string) => track(`Submit reason for ${forced} - ${label}`),
      trackNote: () => track(`Submit additional reason for ${forced}`),
      trackForce() {
        const event = `Force check ${direction} without scanning QR code - Secure Check In`;
        if (isScan) void AnalyticsService.track(event, { visitId, careRecipientId });
      },
      answer,
    };
  }

  function ReasonsPage(page: PresencePageProps) {
    const { isVisitActive, trackReason, trackForce, answer } = useReasons(page);
    const choose = (reason: Reason, label: string) => {
      if (reason === other) {
        if (isScan) trackReason(label);
        NavigationService.navigate(noteScreen, page.route.params);
      } else if (answer(createProof(reason))) {
        trackReason(label);
        trackForce();
      }
    };
    if (!isVisitActive) return null;
    return (
      <PageContainer>
        <ScrollView contentContainerStyle={styles.content}>
          <PageHeading
            title={title}
            subtitle="Choose from the options below"
            question={{ icon: iconPaths.Help }}
          />
          <AnswerList>
            {reasons.map(([reason, label]) => (
              <SelectorItem key={reason} onPress={() => choose(reason, label)}>
                {label}
              </SelectorItem>
            ))}
          </AnswerList>
        </ScrollView>
      </PageContainer>
    );
  }

  function NotePage(page: PresencePageProps) {
    const { isVisitActive, trackNote, trackForce, answer } = useReasons(page);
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
          header={
            <PageHeading title="Further details" subtitle="Please describe what happened in the box below" />
          }
          textAreaPlaceholder="Add your comments here"
          buttonTitle="Add reason to report"
        />
      </Form>
    );
  }

  return { ReasonsPage, NotePage };
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
