/*
 * Builds two radio groups from tables of options, one for the air a person breathes and one for
 * consciousness. A shared factory turns each table into a component that holds no state: the
 * chosen value comes in and a new choice goes out through the props.
 */
import { StyleSheet } from 'react-native';
import type { News2Values } from '@/domain/news2';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { RadioItem } from '@/ui/fields/RadioItem';
import { theme } from '@/ui/theme';

/**
 * One entry is required for each value of the type, so a new value in the domain fails type
 * checking here until it has its texts.
 */
type Options<Value extends string> = Record<Value, [title: string, subtitle: string]>;

interface Props {
  value?: string;
  onChange(value: string): void;
}

/**
 * Called once per table when the module loads, so each component keeps its identity between
 * renders. Options appear in the order in which they are written.
 */
const selection = <Value extends string>(name: string, options: Options<Value>) =>
  function Selection({ value, onChange }: Props) {
    return (
      <RadioGroup value={value} onValueChange={onChange} accessibilityLabel={name} style={styles.options}>
        {Object.entries<[string, string]>(options).map(([option, [title, subtitle]]) => (
          <RadioItem key={option} value={option} title={title} subtitle={subtitle} />
        ))}
      </RadioGroup>
    );
  };

export const AirOrOxygenSelection = selection<NonNullable<News2Values['inspired_oxygen']>>('Air or oxygen', {
  breathing_room_air: ['Air', 'Breathes air freely'],
  patient_on_oxygen: ['Oxygen', 'Breathes oxygen using a mask or nasal canula'],
});

export const LevelOfConsciousnessSelection = selection<NonNullable<News2Values['consciousness_level']>>(
  'Level of consciousness',
  {
    alert: ['Alert', 'awake & responding, eyes open'],
    confusion: ['Confusion', 'new onset or worsening confusion (do not score if chronic)'],
    verbal: ['Verbal', 'moves eyes / limbs or makes sounds to voice'],
    pain: ['Pain', 'responds only to painful stimuli'],
    unresponsive: ['Unresponsive', 'unconscious'],
  },
);

/**
 * Declared after the components that use it, which works because they read it only when they are
 * drawn.
 */
const styles = StyleSheet.create({ options: { gap: theme.space.xs, paddingHorizontal: theme.space.med } });
