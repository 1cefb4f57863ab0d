import { useEffect, useState } from 'react';
import { loadPhoneNumbers } from '@/services/phoneNumbers';

type PhoneNumbers = Awaited<ReturnType<typeof loadPhoneNumbers>>;

/** Nothing until it is loaded; a number shows as it is meanwhile. */
export function usePhoneNumbers(): PhoneNumbers | undefined {
  const [phoneNumbers, setPhoneNumbers] = useState<PhoneNumbers>();
  useEffect(() => {
    loadPhoneNumbers().then(setPhoneNumbers, () => undefined);
  }, []);
  return phoneNumbers;
}
