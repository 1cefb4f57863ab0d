import { fetchSignedInApp } from './fetchSignedInApp';
import { beginReading } from '@/state/persistence/storedState';

// First of all: the device's storage answers while the rest of the script runs, and names who is signed in.
beginReading()
  .then(async (isSignedIn) => {
    if (isSignedIn) await fetchSignedInApp();
  })
  // Who needs it fetches it again.
  .catch(() => undefined);
