import { fetchLaterParts } from './fetchLaterParts';
import { beginReading } from './state/persistence/storedState';

// First of all: the device's storage answers while the rest of the script runs, and names who is signed in.
beginReading()
  .then(async (isSignedIn) => {
    if (isSignedIn) await fetchLaterParts();
  })
  // Who needs it fetches it again.
  .catch(() => undefined);
