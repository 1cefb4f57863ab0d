/*
 * Holds the agreed advice and picks the line that fits a score. The guidance page lists all of it,
 * while CurrentScore asks urgentAdviceFor first and falls back on adviceFor. Both draw on the same
 * constants as the list, so the single line and the full text can't drift apart.
 */
import { calcNews2Score, isEmergency, type News2Values } from '@/domain/news2';

/* What the agencies' clinicians have agreed on, word for word. */

const ifEmergency =
  "• If it's emergency always follow the Emergency Procedure: ring 999, stay with client and follow instructions from Emergency Services";
const ifUrgent =
  '• If the NEWS2 observation for your client results in a score of 7 or above, ring 999, stay with the client and follow instructions from Emergency Services';
const ifRaised =
  '• If the NEWS2 observation for your client results in a score of 3+ (including for partial or incomplete NEWS2 observations), email the NEWS2 and SBARD observations to the GP, ring the GP Practice to inform them, and stay with the client until GP calls you back. If you have not had a response within 30 minutes you will need to escalate this to 111. In the case of a partial or incomplete NEWS2 score, please include the circumstances in the SBARD.';
const ifLow =
  '• If the NEWS2 observation for your client results in a score of 0 to 3 (including for partial or incomplete NEWS2 observations), email the NEWS2 and SBARD observations to the GP, ring the GP Practice to inform them, and if NOK not present stay with the client until GP calls you back. In the case of a partial or incomplete NEWS2 score, please include the circumstances in the SBARD.';

export const guidance: [heading: string, advice: string[]][] = [
  [
    'At all times remember',
    [
      ifEmergency,
      '• If concerned or in doubt, ring the GP, notify the Office and NOK - do not hesitate - if NOK not present, stay with client',
      '• If concerned and the client asks you to leave or refuses to have the observations taken, ring the GP immediately, notify office and NOK - depending on the situation you may be required to stay with the client',
      '• All clinical decisions remain with the GP/111/999 at all all times, and L1 Care Worker should never ring you (L2 Care Worker) instead of the GP/111/999',
      '• If at any time you need non-medical support, ring the branch',
    ],
  ],
  ['For NEWS2 observations', [ifUrgent, ifRaised, ifLow]],
];

/**
 * Picked advice stands alone, where a bullet would make no sense. Only one at the very start is
 * removed.
 */
const withoutBullet = (line: string) => line.replace(/^• /, '');

/** Nobody may miss it. */
export function urgentAdviceFor(values: News2Values): string | undefined {
  // A missing total counts as 0 and goes on to the emergency check. The total is checked first, so
  // at 7 or more this text is given even if a reading is an emergency as well.
  if ((calcNews2Score(values) ?? 0) >= 7) return withoutBullet(ifUrgent);
  return isEmergency(values) ? withoutBullet(ifEmergency) : undefined;
}

/**
 * A total of 3 gives advice; 2, or no total at all, gives none. It has no upper limit of its own:
 * from 7 the caller must have taken the urgent advice already.
 */
export const adviceFor = (score = 0) => (score >= 3 ? withoutBullet(ifRaised) : undefined);
