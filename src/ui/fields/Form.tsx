import { NavigationContext } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useReducer,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import {
  FormProvider,
  useForm,
  type DefaultValues,
  type FieldValues,
  type UseFormReturn,
} from 'react-hook-form';
import {
  closeWithoutAsking,
  formChanged,
  formOpened,
  mayCloseWithoutAsking,
} from '@/services/phone/openForms';
import { KitSlotsContext } from '@/ui/page/KitSlotsContext';

interface Submission {
  /** True when the values were handed in by this very call: whatever follows a submission is done only then. */
  submit(): Promise<boolean>;
  isSubmitted: boolean;
  /** False while the text of a field can't be read: then nothing is handed in. */
  isReadable: boolean;
  /** Whether anything differs from how the form was opened. */
  isChanged(): boolean;
  /** Empties a submitted form for the next record. */
  reopen(): void;
}

const SubmissionContext = createContext<Submission | undefined>(undefined);

/** When the answers in a form were given: it may be handed in hours later. */
export interface Entry {
  /** ISO 8601; nothing while the form is as it was opened. */
  at?: string;
}

/** Told by the form inside. */
export const EntryContext = createContext<Entry | undefined>(undefined);

const answersIn = ({ note: _, media: __, ...answers }: FieldValues) => answers;

/** Words and pictures are often added later: they have a time of their own only where they are all that was entered. */
function useTimeOfEntry<Values extends FieldValues>({ getValues, subscribe }: UseFormReturn<Values>) {
  const entry = useContext(EntryContext);
  useEffect(() => {
    if (!entry) return undefined;
    let answers = answersIn(getValues());
    let isAnswered = false;
    const stop = subscribe({
      formState: { values: true },
      callback({ values }) {
        const latest = answersIn(values);
        const isAnswer = !isEqual(latest, answers);
        if (isAnswer || !isAnswered) entry.at = new Date().toISOString();
        isAnswered ||= isAnswer;
        answers = latest;
      },
    });
    return () => {
      stop();
      entry.at = undefined;
    };
  }, [entry, getValues, subscribe]);
}

/** They lead to a page that may lie below the form, and would close it. */
const jumps = ['NAVIGATE', 'POP_TO', 'POP_TO_TOP'];

/** Where a link, a message or a button elsewhere leads away, the carer is asked first; the way back is the form's own. */
function useGuardedWayOut(holdsEntries: () => boolean) {
  const navigation = useContext(NavigationContext);
  const { askToLeave } = useContext(KitSlotsContext);
  const mustAsk = useEffectEvent(holdsEntries);
  useEffect(() => {
    if (!navigation || !askToLeave) return undefined;
    let takeBack = () => {};
    const stop = navigation.addListener('beforeRemove', (event) => {
      const { action } = event.data;
      // The page may have asked already.
      if (event.defaultPrevented || !jumps.includes(action.type) || mayCloseWithoutAsking() || !mustAsk())
        return;
      event.preventDefault();
      takeBack();
      takeBack = askToLeave(() => closeWithoutAsking(() => navigation.dispatch(action)));
    });
    return () => {
      stop();
      takeBack();
    };
  }, [navigation, askToLeave]);
}

/** Until it is closed, nothing takes the carer from it without need. `holdsEntries` is asked only when it matters. */
export function useOpenForm(holdsEntries: () => boolean, subject?: string, isUnrecorded?: () => boolean) {
  useGuardedWayOut(holdsEntries);
  const latest = useRef(holdsEntries);
  useEffect(() => {
    latest.current = holdsEntries;
    formChanged();
  });
  useEffect(() => formOpened(() => latest.current(), subject, isUnrecorded), [subject, isUnrecorded]);
}

/** Counts the fields of a form whose text can't be read. */
const UnreadableFieldsContext = createContext<((change: 1 | -1) => void) | undefined>(undefined);

/** While it is true, the form around the field is not handed in: what stands there would be taken for nothing. */
export function useUnreadableField(isUnreadable: boolean) {
  const count = useContext(UnreadableFieldsContext);
  useLayoutEffect(() => {
    if (!isUnreadable) return;
    count?.(1);
    return () => count?.(-1);
  }, [count, isUnreadable]);
}

/** What nobody has filled in and what was emptied again are the same. */
const isFilledIn = (value: unknown, initial: unknown) => !isEqual(value || undefined, initial || undefined);

interface FormProps<Values extends FieldValues> {
  initialValues: DefaultValues<Values>;
  /** Whether it would be a loss; as a rule whatever was entered. */
  isWorthAsking?(values: Values): boolean;
  /** Told when the phone has ended the app before the form was submitted: what looks done may have to be done again. */
  subject?: string;
  /** An answer of false opens the form again; so does a failure. */
  onSubmit(values: Values): unknown;
  children: ReactNode;
}

/**
 * Holds the values of everything inside it, which may be several screens. It submits once, whichever control submits and
 * however often it is tapped, and not while a field breaks the `rules` of its `useController`.
 */
export function Form<Values extends FieldValues>({
  initialValues,
  isWorthAsking = () => true,
  subject,
  onSubmit,
  children,
}: FormProps<Values>) {
  const form = useForm<Values>({ defaultValues: initialValues });
  useTimeOfEntry(form);
  const [isSubmitted, setIsSubmitted] = useState(false);
  const isClosed = useRef(false);
  const isRecorded = useRef(false);
  const [unreadable, count] = useReducer((sum: number, change: 1 | -1) => sum + change, 0);
  const isReadable = unreadable === 0;
  const latest = useRef(onSubmit);
  useEffect(() => {
    latest.current = onSubmit;
  });
  const { handleSubmit, getValues, reset, subscribe } = form;

  const [initial] = useState<Partial<Record<string, unknown>>>(initialValues);
  const isChanged = useCallback(
    () => Object.entries(getValues()).some(([name, value]) => isFilledIn(value, initial[name])),
    [getValues, initial],
  );
  const isUnrecorded = useCallback(() => !isRecorded.current && isChanged(), [isChanged]);
  useOpenForm(() => !isClosed.current && isChanged() && isWorthAsking(getValues()), subject, isUnrecorded);
  useEffect(() => subscribe({ formState: { values: true }, callback: formChanged }), [subscribe]);

  const submission = useMemo(() => {
    const close = (closed: boolean) => {
      isClosed.current = closed;
      setIsSubmitted(closed);
    };
    const submit = async () => {
      if (isClosed.current || !isReadable) return false;
      close(true);
      let isAccepted = false;
      try {
        await handleSubmit(async (values) => {
          isAccepted = (await latest.current(values)) !== false;
        })();
      } finally {
        isRecorded.current = isAccepted;
        if (!isAccepted) close(false);
        formChanged();
      }
      return isAccepted;
    };
    const reopen = () => {
      reset();
      isRecorded.current = false;
      close(false);
    };
    return { submit, isSubmitted, isReadable, isChanged, reopen };
  }, [handleSubmit, reset, isSubmitted, isChanged, isReadable]);

  return (
    <FormProvider {...form}>
      <SubmissionContext value={submission}>
        <UnreadableFieldsContext value={count}>{children}</UnreadableFieldsContext>
      </SubmissionContext>
    </FormProvider>
  );
}

export function useSubmission(): Submission {
  const submission = useContext(SubmissionContext);
  if (!submission) throw new Error('There is no form around this control');
  return submission;
}
