/*
 * Lets the carer type a six-character code and hands it to onFilled once it is complete, in a row
 * of code boxes or, in test builds, in a plain text field.
 */
import { useTranslation } from 'react-i18next';
import { useState, type Ref } from 'react';
import envConfig from '@/services/envConfig';
import { CodeInput, type CodeInputHandle } from '@/ui/fields/CodeInput';
import { TextInput } from '@/ui/fields/TextInput';

const length = 6;

interface Props {
  ref: Ref<CodeInputHandle>;
  onFilled(code: string): void;
}

/** Test builds have one plain field, which empties itself. */
function TestCodeInput({ onFilled }: Pick<Props, 'onFilled'>) {
  const [text, setText] = useState('');
  const change = (typed: string) => {
    // Five characters stay in the field; the sixth empties it and reports the code. A longer paste
    // is passed on whole.
    const isFilled = typed.length >= length;
    setText(isFilled ? '' : typed);
    if (isFilled) onFilled(typed);
  };
  return <TextInput placeholder="Enter code" keyboardType="number" value={text} onChangeText={change} />;
}

export function OtpCodeInput({ ref, onFilled }: Props) {
  const { t } = useTranslation();
  // The ref is not attached here, so its holder finds no handle in a test build.
  if (envConfig.E2E_TESTING === true) return <TestCodeInput onFilled={onFilled} />;
  return (
    <CodeInput
      ref={ref}
      length={length}
      onFilled={onFilled}
      accessibilityLabel={t('spoken.one_time_password')}
    />
  );
}
