import { beginReading } from './state/persistence/storedState';

// First of all: the device's storage answers while the rest of the script runs.
beginReading();
