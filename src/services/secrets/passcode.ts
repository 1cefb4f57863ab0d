import { steadyTime } from '@/services/ownModule';
import { parseJson } from '@/utils/parseJson';
import { deriveKey, rounds } from './passcodeKey';
import { secureStorage } from './secureStorage';

/** What is kept of a passcode: never its digits. Bytes are written in base64. */
interface PasscodeRecord {
  v: 1;
  kdf: 'pbkdf2-sha256';
  rounds: number;
  salt: string;
  hash: string;
}

interface Attempts {
  failures: number;
  /** By `steadyTime`: when the wait after the last failure began. */
  since: number;
}

export interface PasscodeCheck {
  /** "none": there is no passcode. "unreadable": there is one that this version cannot check. */
  result: 'correct' | 'wrong' | 'none' | 'unreadable';
  /** By `steadyTime`. */
  blockedUntil?: number;
}

/** Seconds to wait after the first, second … wrong entry in a row. */
const waits = [0, 0, 10, 30, 60, 300];
const longestWait = 900;

const waitInMs = (failures: number) => (failures ? (waits[failures - 1] ?? longestWait) : 0) * 1000;

const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
const toBytes = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

function asRecord(text: string): PasscodeRecord | undefined {
  const record = parseJson(text) as Partial<PasscodeRecord> | null | undefined;
  const isKnown =
    record?.v === 1 &&
    record.kdf === 'pbkdf2-sha256' &&
    Number.isInteger(record.rounds) &&
    typeof record.salt === 'string' &&
    typeof record.hash === 'string';
  return isKnown ? (record as PasscodeRecord) : undefined;
}

/** Looks at every byte, so that the time it takes tells nothing. */
const areEqual = (one: Uint8Array, other: Uint8Array) =>
  one.length === other.length &&
  one.reduce((difference, byte, index) => difference | (byte ^ other[index]!), 0) === 0;

export const hasPasscode = async (): Promise<boolean> => (await secureStorage.getItem('passcode')) !== null;

/** A passcode that this version cannot check: its carer must sign in again before choosing a new one. */
export async function isPasscodeUnreadable(): Promise<boolean> {
  const stored = await secureStorage.getItem('passcode');
  return stored !== null && !asRecord(stored);
}

export async function setPasscode(passcode: string): Promise<void> {
  const salt = crypto.getRandomValues(new Uint8Array(16));
  const hash = await deriveKey(passcode, salt, rounds);
  const record: PasscodeRecord = {
    v: 1,
    kdf: 'pbkdf2-sha256',
    rounds,
    salt: toText(salt),
    hash: toText(hash),
  };
  await secureStorage.setItem('passcode', JSON.stringify(record));
}

export async function deletePasscode(): Promise<void> {
  await secureStorage.deleteItem('passcode');
  await secureStorage.deleteItem('passcodeAttempts');
}

const writeAttempts = (attempts: Attempts) =>
  secureStorage.setItem('passcodeAttempts', JSON.stringify(attempts));

async function readAttempts(): Promise<Attempts> {
  const stored = parseJson((await secureStorage.getItem('passcodeAttempts')) ?? '') as
    Partial<Attempts> | null | undefined;
  const { failures = 0, since = Infinity } = stored ?? {};
  const now = steadyTime();
  if (!failures || since <= now) return { failures, since };
  // The phone was started anew: so is the wait.
  await writeAttempts({ failures, since: now });
  return { failures, since: now };
}

const endOfWait = ({ failures, since }: Attempts) => (failures ? since + waitInMs(failures) : 0);

/** Rejects, without counting the attempt, when the store or the derivation fails. */
export async function checkPasscode(passcode: string): Promise<PasscodeCheck> {
  const stored = await secureStorage.getItem('passcode');
  if (stored === null) return { result: 'none' };
  const record = asRecord(stored);
  if (!record) return { result: 'unreadable' };

  const before = await readAttempts();
  if (endOfWait(before) > steadyTime()) return { result: 'wrong', blockedUntil: endOfWait(before) };

  // Counted before it is checked: killing the app must not win another try.
  const attempts = { failures: before.failures + 1, since: steadyTime() };
  await writeAttempts(attempts);
  const hash = await deriveKey(passcode, toBytes(record.salt), record.rounds).catch(async (error) => {
    await writeAttempts(before);
    throw error;
  });
  if (!areEqual(hash, toBytes(record.hash))) {
    const blockedUntil = endOfWait(attempts);
    return { result: 'wrong', ...(blockedUntil > steadyTime() && { blockedUntil }) };
  }
  // The right passcode opens the app, whatever becomes of these.
  await secureStorage.deleteItem('passcodeAttempts').catch(() => undefined);
  if (record.rounds < rounds) await setPasscode(passcode).catch(() => undefined);
  return { result: 'correct' };
}
