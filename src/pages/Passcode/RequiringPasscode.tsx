/*
 * Asks for the existing passcode and hands each filled entry to checkPasscode. The outcome comes
 * back through the store as result, loading and blockedUntil, which set the title, disable the
 * field and start the countdown. While a block lasts, the time left stands under the field.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { steadyTime } from '@/services/ownModule';
import { checkPasscode } from '@/state/passcode/passcodeActions';
import type { RootState } from '@/state/rootState';
import { CodeInput, type CodeInputHandle } from '@/ui/fields/CodeInput';
import { ThemedText } from '@/ui/text/ThemedText';
import { useClock } from '@/ui/timing/useClock';
import { pad } from '@/utils/pad';
import { PasscodeEntry } from './PasscodeEntry';

/**
 * 65 seconds read as 1:05, the seconds padded to two places.
 */
const asClock = (seconds: number) => `${Math.floor(seconds / 60)}:${pad(seconds % 60, 2)}`;

export function RequiringPasscode() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { result, loading, blockedUntil } = useSelector((state: RootState) => state.passcode);
  // blockedUntil is in milliseconds on the scale of steadyTime, so it must not be compared with
  // Date.now(). Rounding up keeps the field blocked to the very end: 200 ms left still count as 1
  // second. Without a block, or after it, the value is held at 0.
  const secondsBlocked = useClock(() => Math.max(Math.ceil(((blockedUntil ?? 0) - steadyTime()) / 1000), 0));
  const isBlocked = secondsBlocked > 0;
  const input = useRef<CodeInputHandle>(null);

  // Empties the field when a check ends without success, and again when a block begins or ends.
  // After a correct entry the digits stay.
  useEffect(() => {
    if (!loading && result !== 'correct') input.current?.clear();
  }, [result, loading, isBlocked]);

  const titles = { correct: 'success', wrong: 'retry' } as const;
  // A block goes before the result; a result without an entry in titles falls back to the plain
  // request.
  const title = isBlocked ? 'retry' : (titles[result as keyof typeof titles] ?? 'enter_passcode');
  return (
    <PasscodeEntry title={t(`passcode_screen.requiring_passcode.${title}`)}>
      <CodeInput
        ref={input}
        length={4}
        secure
        disabled={isBlocked || loading || result === 'correct'}
        onFilled={(passcode) => dispatch(checkPasscode(passcode))}
        accessibilityLabel={t('passcode_screen.requiring_passcode.enter_passcode')}
        testID="passcode-input"
      />
      {isBlocked ? (
        <ThemedText fontSize="h4" textAlign="center" testID="passcode-wait">
          {asClock(secondsBlocked)}
        </ThemedText>
      ) : null}
    </PasscodeEntry>
  );
}
