/*
 * Takes a four-place passcode twice and dispatches setPasscode only when both entries are equal.
 * Each filled entry goes through take, which either dispatches or moves the step on and empties
 * the field. From then on the store leads: its loading and result choose the title and disable the
 * field.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { signedOutTexts } from '@/i18n/i18n';
import { setPasscode } from '@/state/passcode/passcodeActions';
import type { RootState } from '@/state/rootState';
import { CodeInput, type CodeInputHandle } from '@/ui/fields/CodeInput';
import { PasscodeEntry } from './PasscodeEntry';

type Step = 'create_passcode' | 're_enter_passcode' | 'passcode_not_matching';

/** Asks for a new passcode twice. */
export function CreatingPasscode() {
  // It goes on from the sign-in: nobody has chosen a language yet.
  const { t } = useTranslation(undefined, { i18n: signedOutTexts() });
  const dispatch = useDispatch();
  const { result, loading } = useSelector((state: RootState) => state.passcode);
  const [step, setStep] = useState<Step>('create_passcode');
  // Kept in a ref because nothing on the page shows it, so that a change needs no render.
  const firstEntry = useRef('');
  const input = useRef<CodeInputHandle>(null);

  // After a failure the step and the first entry stay as they are, so typing the same passcode
  // once more dispatches it again.
  useEffect(() => {
    if (result === 'failed') input.current?.clear();
  }, [result]);

  // With 1234 and then 1234 it dispatches. With 1234 and then 1243 the first entry is forgotten
  // and the title tells of the mismatch; the next entry counts as a first one again, since only
  // re_enter_passcode compares.
  const take = (entry: string) => {
    if (step === 're_enter_passcode' && entry === firstEntry.current) {
      dispatch(setPasscode(entry));
      return;
    }
    const isFirst = step !== 're_enter_passcode';
    firstEntry.current = isFirst ? entry : '';
    setStep(isFirst ? 're_enter_passcode' : 'passcode_not_matching');
    input.current?.clear();
  };

  const isCreated = result === 'created';
  const title = t(
    `passcode_screen.creating_passcode.${isCreated ? 'passcode_created' : loading ? 'loading' : step}`,
  );
  return (
    <PasscodeEntry title={title}>
      <CodeInput
        ref={input}
        length={4}
        secure
        disabled={loading || isCreated}
        onFilled={take}
        accessibilityLabel={title}
        testID="create-passcode-input"
      />
    </PasscodeEntry>
  );
}
