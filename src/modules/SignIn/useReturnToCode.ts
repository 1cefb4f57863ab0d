import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { numberOfCode } from '@/services/requests/numberOfCode';
import { codeSent } from '@/state/oAuth/oAuthActions';

const codeLastsInMs = 600_000;

/**
 * A wrong code builds the pages of the sign-in anew, and the system may end the app while its carer reads the text
 * message. The code that was sent before still counts.
 */
export function useReturnToCode(navigation: { navigate(name: string): void }) {
  const dispatch = useDispatch();
  useEffect(() => {
    let isWanted = true;
    void numberOfCode.read().then((code) => {
      if (!isWanted || !code || Math.abs(Date.now() - code.sentAt) >= codeLastsInMs) return;
      dispatch(codeSent(code));
      navigation.navigate('LoginCodeInputPage');
    });
    return () => {
      isWanted = false;
    };
  }, [dispatch, navigation]);
}
