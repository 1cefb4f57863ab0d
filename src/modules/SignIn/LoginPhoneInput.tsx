/*
 * Takes a country and a phone number, checks the number and asks for a login code. The country is
 * kept here, but choosing one also sets the region whose services are asked, unless a user is
 * already logged in. Sending goes through one function, whether it comes from the keyboard or the
 * button. It loads the number parser, shows what is wrong, and requests the code for a valid
 * number.
 */
import { useEffect, useId, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { textSetting } from '@/services/envConfig';
import { loadPhoneNumbers } from '@/services/phone/phoneNumbers';
import { Region, settings as regionSettings } from '@/services/requests/region';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { requestCode } from '@/state/oAuth/oAuthActions';
import { regionSettingsSetRegionAction } from '@/state/regionSettings/regionSettingsActions';
import type { RootState } from '@/state/rootState';
import { isUserLoggedIn } from '@/state/user/userSelectors';
import { Button } from '@/ui/buttons/Button';
import { describedBy, ErrorText } from '@/ui/text/ErrorText';
import type { Country } from './countries';
import { PhoneInput } from './PhoneInput';
import { RegionSelector } from './RegionSelector';

/** The region outlives a logout: whoever signs in next must see which services they ask. */
const firstCountry = (region: Region): Country =>
  region === Region.DE
    ? { code: 'DE', callingCode: '49' }
    : {
        code: textSetting('DEFAULT_COUNTRY_PREFIX') || 'GB',
        callingCode: textSetting('DEFAULT_COUNTRY_CODE') || '44',
      };

/** Asks for a phone number and has a login code sent to it. */
export function LoginPhoneInput() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isOnline = useSelector(isNetworkAvailable);
  const isSending = useSelector((state: RootState) => state.oAuth.authenticating);
  // An account lives where it lives, whatever country its carer's new number is from.
  const isRegionFixed = useSelector(isUserLoggedIn);
  // Given as a function, so the region is read at mounting; later changes of region do not
  // overwrite the country chosen.
  const [country, setCountry] = useState(() => firstCountry(regionSettings.getRegion()));
  const [number, setNumber] = useState('');
  const [message, setMessage] = useState<string>();
  const messageId = useId();

  // Loads the parser early, so that sending need not wait for it. A failure is passed over here,
  // as sending asks for it again.
  useEffect(() => {
    loadPhoneNumbers().catch(() => undefined);
  }, []);

  const chooseCountry = (chosen: Country) => {
    setCountry(chosen);
    // There are two regions to choose from: Germany sets DE, and any other country, such as
    // France, sets GB.
    if (!isRegionFixed) dispatch(regionSettingsSetRegionAction(chosen.code === 'DE' ? 'DE' : 'GB'));
  };

  const canSend = !!number.trim() && !!isOnline && !isSending;
  const send = async () => {
    // The keyboard's send key does not know the button's disabled state, so the conditions are
    // checked here too.
    if (!canSend) return;
    const { parseOwnNumber, phoneNumberNotValid } = await loadPhoneNumbers();
    const { parsedNumber, isValid, message: problem } = parseOwnNumber(number, country.code);
    // One known problem is swapped for a translated text; others are shown as the parser words
    // them.
    setMessage(problem === phoneNumberNotValid ? t('phone_input.number_not_valid') : problem);
    // The code is requested for the parsed number, not for the text as typed.
    if (isValid && parsedNumber) dispatch(requestCode(parsedNumber));
  };

  return (
    <>
      <PhoneInput
        country={country}
        onCountryChange={chooseCountry}
        number={number}
        onNumberChange={setNumber}
        onSubmit={() => void send()}
        description={describedBy(messageId, message)}
      />
      {message ? <ErrorText id={messageId}>{message}</ErrorText> : null}
      {country.code === 'DE' && !isRegionFixed && <RegionSelector />}
      <Button
        primary
        size="fullWidth"
        text={t('phone_input.send_me_code')}
        disabled={!number.trim() || !isOnline}
        loading={isSending}
        clickHandler={() => void send()}
        testID="send-code-button"
      />
    </>
  );
}
