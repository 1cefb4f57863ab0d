interface OpenForm {
  /** Of some it is told when what they hold is lost. */
  subject?: string;
  openedAt: number;
  /** Also of an answer that was only chosen, and while a question comes before the record. */
  isUnrecorded(): boolean;
}

/** Each says whether anything was entered in it that the carer would miss. */
const forms = new Map<() => boolean, OpenForm>();
const listeners = new Set<() => void>();

const tellListeners = () => listeners.forEach((listener) => listener());

/** A form has opened; the answer says that it has closed. */
export function formOpened(holdsEntries = () => true, subject?: string, isUnrecorded = holdsEntries) {
  forms.set(holdsEntries, { subject, openedAt: Date.now(), isUnrecorded });
  tellListeners();
  return () => {
    forms.delete(holdsEntries);
    tellListeners();
  };
}

/** Something was entered, or taken back. */
export const formChanged = tellListeners;

export const isFormOpen = () => forms.size > 0;
const getFormsWithEntries = () => [...forms].filter(([holdsEntries]) => holdsEntries());
export const isAnythingEntered = () => getFormsWithEntries().length > 0;
export const getSubjectsOfEntries = () => getFormsWithEntries().flatMap(([, { subject }]) => subject ?? []);
/** When the carer began what is recorded now: its form may be handed in hours later. */
export const getTimeOfOpening = () =>
  Math.min(Date.now(), ...[...forms.values()].map(({ openedAt }) => openedAt));

let isLossAccepted = false;

/** Closes forms whose entries the carer has just given up: none of them asks again. */
export function closeWithoutAsking(close: () => void) {
  isLossAccepted = true;
  try {
    close();
  } finally {
    isLossAccepted = false;
  }
}

export const mayCloseWithoutAsking = () => isLossAccepted;

/** The answer ends it. */
export function onOpenFormsChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

async function becomesFalse(isTrue: () => boolean): Promise<void> {
  while (isTrue()) {
    await new Promise<void>((resolve) => {
      const stop = onOpenFormsChange(() => {
        stop();
        resolve();
      });
    });
  }
}

/** Resolves as soon as nobody is filling in a form. */
export const noFormOpen = () => becomesFalse(isFormOpen);
/** Resolves as soon as whatever stands in a form was recorded or given up. */
export const everythingRecorded = () =>
  becomesFalse(() => [...forms.values()].some(({ isUnrecorded }) => isUnrecorded()));
