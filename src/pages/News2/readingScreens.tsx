/*
 * Builds one screen for each scored reading by handing readingScreen a description: its names, the
 * entries it starts with, for some a range, and the input to draw. The input gets the current
 * entries and hands changes back through setEntry, one key at a time. Readings with a single plain
 * value share inputOf, while the others bring an input that does more, such as writing two
 * entries. The record is typed by ScoredKey, so a key of that type without a screen here does not
 * compile.
 */
import type { ComponentType } from 'react';
import type { News2FormKeys } from '@/domain/news2';
import { observationIcons } from '@/modules/ObservationRecords/observationIcons';
import { BloodPressureInput } from '@/modules/ReadingInputs/BloodPressureInput';
import {
  HeartRateInput,
  MAX_BEATS,
  MAX_SATURATION,
  MAX_TEMPERATURE,
  MIN_BEATS,
  MIN_SATURATION,
  TemperatureInput,
} from '@/modules/ReadingInputs/readingInputs';
import { MAX_BREATHS, MIN_BREATHS, RespirationRateInput } from '@/modules/ReadingInputs/RespirationRateInput';
import type { ReadingInputProps } from '@/ui/fields/NumberInput';
import { AirOrOxygenSelection, LevelOfConsciousnessSelection } from './ChoiceInputs';
import type { ScoredKey } from './news2Routes';
import { readingScreen, type ReadingProps } from './readingScreen';
import { SaturationInput } from './SaturationInput';

/** For what is a single value of the record. */
const inputOf = (key: News2FormKeys, Input: ComponentType<ReadingInputProps>) =>
  function SingleValue({ entries, setEntry, error }: ReadingProps) {
    // Key and input are fixed when inputOf is called, which happens once per screen as the module
    // loads. Called during a render, it would yield a new component type each time, and React
    // would mount the input afresh and lose its focus.
    return <Input value={entries[key]} onChange={(value) => setEntry(key, value)} error={error} />;
  };

/** The screen of each reading. */
export const readingScreens: Record<ScoredKey, ComponentType> = {
  respiratory_rate: readingScreen({
    name: 'respiration rate',
    title: 'Respiration rate',
    subtitle: 'respirations/minute',
    empty: { respiratory_rate: undefined },
    range: { key: 'respiratory_rate', min: MIN_BREATHS, max: MAX_BREATHS },
    // Written out instead of using inputOf because this input also has a timer, whose start is
    // passed on to track.
    Input: ({ entries, setEntry, error, track }) => (
      <RespirationRateInput
        value={entries.respiratory_rate}
        onChange={(value) => setEntry('respiratory_rate', value)}
        error={error}
        onTimerStart={() => track('Start timer')}
      />
    ),
  }),
  o2_saturation: readingScreen({
    name: 'oxygen saturation',
    title: 'Oxygen saturation',
    empty: { o2_saturation: undefined, o2_scale: 'scale1' },
    range: { key: 'o2_saturation', min: MIN_SATURATION, max: MAX_SATURATION },
    Input: SaturationInput,
  }),
  inspired_oxygen: readingScreen({
    name: 'air or oxygen',
    title: 'Air or Oxygen',
    question: { icon: observationIcons.air_or_oxygen },
    empty: { inspired_oxygen: undefined },
    Input: inputOf('inspired_oxygen', AirOrOxygenSelection),
  }),
  heart_rate: readingScreen({
    name: 'pulse rate',
    title: 'Pulse rate',
    subtitle: 'beats/minute',
    empty: { heart_rate: undefined },
    range: { key: 'heart_rate', min: MIN_BEATS, max: MAX_BEATS },
    Input: inputOf('heart_rate', HeartRateInput),
  }),
  systolic_bp: readingScreen({
    name: 'blood pressure',
    trackedAs: 'systolic blood pressure',
    title: 'Blood pressure',
    subtitle: 'mmHg',
    empty: { systolic_bp: undefined, diastolic_bp: undefined },
    // One change brings both numbers as a pair, which inputOf could not store, since it writes to
    // a single key.
    Input: ({ entries, setEntry }) => (
      <BloodPressureInput
        systolic={entries.systolic_bp}
        diastolic={entries.diastolic_bp}
        onChange={([systolic, diastolic]) => {
          // Both entries are written at every change, also the one that stayed the same: [120, 80]
          // sets systolic_bp to 120 and diastolic_bp to 80.
          setEntry('systolic_bp', systolic);
          setEntry('diastolic_bp', diastolic);
        }}
      />
    ),
  }),
  consciousness_level: readingScreen({
    name: 'level of consciousness',
    title: 'Level of consciousness',
    question: {},
    empty: { consciousness_level: undefined },
    Input: inputOf('consciousness_level', LevelOfConsciousnessSelection),
  }),
  body_temperature: readingScreen({
    name: 'temperature',
    title: 'Temperature',
    subtitle: '°C',
    empty: { body_temperature: undefined },
    range: { key: 'body_temperature', min: 0, max: MAX_TEMPERATURE },
    Input: inputOf('body_temperature', TemperatureInput),
  }),
};
