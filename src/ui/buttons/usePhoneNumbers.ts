import { useEffect, useState } from 'react';
import { loadPhoneNumbers } from '@/services/phone/phoneNumbers';

type PhoneNumbers = Awaited<ReturnType<typeof loadPhoneNumbers>>;

/** So that only the first page to need it has to wait. */
let loaded: PhoneNumbers | undefined;

/** Nothing until it is loaded; a number shows as it is meanwhile. */
export function usePhoneNumbers(): PhoneNumbers | undefined {
  const [phoneNumbers, setPhoneNumbers] = useState(loaded);
  useEffect(() => {
    if (loaded) return;
    const keep = (fresh: PhoneNumbers) => setPhoneNumbers((loaded = fresh));
    loadPhoneNumbers().then(keep, () => undefined);
  }, []);
  return phoneNumbers;
}
