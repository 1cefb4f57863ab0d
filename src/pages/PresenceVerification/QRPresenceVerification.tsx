/*
 * Joins the screens for proving presence by a scanned QR code: the scanner, a choice of reasons
 * for not scanning, and a note, the last two built by one shared factory.
 */
import { PresenceVerificationMethod, QRCodeNotVerifiedReason } from '@/domain/presenceVerification';
import { createReasonScreens } from './createReasonScreens';
import { presenceStack } from './presenceStack';
import { QRScanPage } from './QRScanPage';
import { QRPresenceVerificationScreen } from './qrScreens';

const { QR_SCANNER, QR_UNABLE_TO_SCAN_REASON, QR_UNABLE_TO_SCAN_REASON_NOTE } = QRPresenceVerificationScreen;
const { QR_CODE_MISSING_OR_DAMAGED, UNABLE_TO_ENTER_PROPERTY, OTHER_REASON } = QRCodeNotVerifiedReason;

const { ReasonsPage, NotePage } = createReasonScreens({
  method: PresenceVerificationMethod.QR,
  title: 'presence_verification.reasons.qr_title',
  reasons: [QR_CODE_MISSING_OR_DAMAGED, UNABLE_TO_ENTER_PROPERTY, OTHER_REASON],
  // The proof of a check without a scan. The timestamp is taken when the carer answers, as the
  // function runs anew for each proof.
  createProof: (qr_not_verified_reason, note) => ({
    qr_verified: false,
    qr_timestamp: new Date().toISOString(),
    qr_not_verified_reason,
    ...(note && { qr_not_verified_note: note }),
  }),
  noteScreen: QR_UNABLE_TO_SCAN_REASON_NOTE,
});

/**
 * The scanner comes first and so opens the stack.
 */
export default presenceStack('QRPresenceVerification', {
  [QR_SCANNER]: QRScanPage,
  [QR_UNABLE_TO_SCAN_REASON]: ReasonsPage,
  [QR_UNABLE_TO_SCAN_REASON_NOTE]: NotePage,
});
