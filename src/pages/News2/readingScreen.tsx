import isEqual from 'fast-deep-equal';
import { useContext, useState, type ComponentType } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { isNews2Finished, isReading, type News2FormKeys, type News2Values } from '@/domain/news2';
import { AskBeforeBack } from '@/modules/Escalation/AskBeforeBack';
import { useEscalationEvents } from '@/modules/Escalation/useEscalationEvents';
import { NavigationService } from '@/navigation/navigationService';
import { VisitIdContext } from '@/services/vendors/useScreenView';
import { withProfiler } from '@/services/vendors/withProfiler';
import type { RootState } from '@/state/rootState';
import { getNews2Scores } from '@/state/visit/news2Selectors';
import { recordNews2VitalSigns } from '@/state/visit/visitActions';
import { EntryContext, Form, useSubmission, type Entry } from '@/ui/fields/Form';
import { ReadingSpace } from '@/ui/fields/ReadingSpace';
import { QuestionPage } from '@/ui/page/QuestionPage';
import { capitalise } from '@/utils/capitalise';
import { ClearObservationButton } from './ClearObservationButton';
import { News2Screen } from './news2Routes';

/** What the carer has entered, as text: decimals stay exact until they are recorded. */
export type Entries = Partial<Record<News2FormKeys, string>>;

export interface ReadingProps {
  entries: Entries;
  setEntry(key: News2FormKeys, value?: string): void;
  /** What is wrong with the number. */
  error?: string;
  track(event: string): void;
}

interface Reading {
  /** "blood pressure", as its controls are named. */
  name: string;
  /** As product analytics calls it, where that is something else. */
  trackedAs?: string;
  title: string;
  subtitle?: string | null;
  /** What is recorded together, as it stands before anything was entered. */
  empty: Entries;
  /** Of a number. Most of what is typed may lie above it. */
  range?: { key: News2FormKeys; min: number; max: number };
  /** For one with few answers to choose from; the icon where they leave room for it. */
  question?: { icon?: string };
  Input: ComponentType<ReadingProps>;
}

const choices: readonly string[] = ['o2_scale', 'inspired_oxygen', 'consciousness_level'];

const toEntries = (values: News2Values, empty: Entries): Entries =>
  Object.fromEntries(
    Object.entries(empty).map(([key, none]) => {
      const value = values[key as News2FormKeys];
      return [key, isReading(value) ? String(value) : none];
    }),
  );

/** A key without a value takes a reading back. */
const toValues = (entries: Entries): News2Values =>
  Object.fromEntries(
    Object.entries(entries).map(([key, text]) => [
      key,
      text === undefined || choices.includes(key) ? text : Number(text),
    ]),
  );

const neverAboveRange: readonly News2FormKeys[] = ['o2_saturation', 'body_temperature'];

/** A slip that would be scored all the same, as 375 for 37.5 or degrees Fahrenheit. */
function isImpossible({ key, max }: NonNullable<Reading['range']>, entries: Entries): boolean {
  const reading = Number(entries[key] ?? 0);
  return reading < 0 || (neverAboveRange.includes(key) && reading > max);
}

/** Where one reading of the score is taken. It counts, and is left for the list, once it is submitted. */
export function readingScreen({
  name,
  trackedAs = name,
  title,
  subtitle = null,
  empty,
  range,
  question,
  Input,
}: Reading) {
  const findError = (entries: Entries) => range && isImpossible(range, entries);

  function ReadingPage({ track }: Pick<ReadingProps, 'track'>) {
    const { t } = useTranslation();
    const { setValue } = useFormContext<Entries>();
    const entries = useWatch<Entries>() as Entries;
    const { submit, isReadable } = useSubmission();
    const [clearedTexts, setClearedTexts] = useState(0);
    const clear = () => {
      track(`Clear ${trackedAs}`);
      // What can't be read is no entry: it stands in the field alone.
      if (!isReadable) setClearedTexts(clearedTexts + 1);
      for (const [key, none] of Object.entries(empty)) setValue(key as News2FormKeys, none);
    };
    const input = (
      <Input
        key={clearedTexts}
        entries={entries}
        setEntry={setValue}
        error={findError(entries) ? t('wellbeing_report.validation_range', range) : undefined}
        track={track}
      />
    );
    return (
      <QuestionPage
        title={title}
        subtitle={subtitle}
        question={question}
        button={{
          testID: `button-submit-${name.replaceAll(' ', '-')}`,
          text: question ? 'Submit observation' : 'Submit reading',
          accessibilityLabel: `Submit ${name} observation`,
          onPress: () => void submit(),
        }}
      >
        <AskBeforeBack isNote={false} />
        {question ? input : <ReadingSpace>{input}</ReadingSpace>}
        <ClearObservationButton onPress={clear} />
      </QuestionPage>
    );
  }

  function ReadingScreen() {
    const { dispatch, getState } = useStore<RootState>();
    const visitId = useContext(VisitIdContext) ?? undefined;
    const [initialValues] = useState(() => {
      const latest = getNews2Scores(getState()).at(-1);
      return toEntries(latest && !isNews2Finished(latest) ? latest.values : {}, empty);
    });
    const [entry] = useState<Entry>({});
    const track = useEscalationEvents(trackedAs);
    const record = (entries: Entries) => {
      if (findError(entries)) return false;
      track(`Submit ${trackedAs}`);
      // After a while the same would count as taken anew.
      if (!isEqual(entries, initialValues))
        dispatch(recordNews2VitalSigns(toValues(entries), visitId, entry.at));
      return NavigationService.navigate(News2Screen.index);
    };
    return (
      <EntryContext value={entry}>
        <Form<Entries> initialValues={initialValues} onSubmit={record}>
          <ReadingPage track={track} />
        </Form>
      </EntryContext>
    );
  }

  const component = name.split(' ').map(capitalise).join('');
  return withProfiler(ReadingScreen, { name: `Measured${component}Screen` });
}
