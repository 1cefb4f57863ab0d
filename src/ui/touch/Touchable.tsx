import { NavigationContext } from '@react-navigation/native';
import { useContext, useState, type Ref } from 'react';
import { Platform, Pressable, type PressableProps, StyleSheet, type View } from 'react-native';
import { browserKeys } from './browserKeys';
import { notePressed, useLine } from './pageFocus';
import { appear, isStrayPress } from './strayPress';

export interface TouchableProps extends Omit<PressableProps, 'onPress' | 'disabled'> {
  onPress?(): void;
  disabled?: boolean;
  ref?: Ref<View>;
  /** The name of a control that many screens have in the same place: two quick presses of it are two steps. */
  control?: string;
  /** It hands something in for good: no finger presses it before it has been there for a second. */
  isFinal?: boolean;
}

/** A browser's button has neither a value nor a selection: the one is read with the name, the other is a pressed key. */
function describedForBrowser({
  role,
  'aria-label': label,
  accessibilityLabel = label,
  'aria-valuetext': value,
  'aria-selected': selected,
}: TouchableProps) {
  const isTab = role === 'tab';
  // Its text is its value.
  const hasValue = role === 'combobox';
  return {
    'aria-label': [accessibilityLabel, !hasValue && value].filter(Boolean).join(', ') || undefined,
    accessibilityLabel: undefined,
    'aria-valuetext': undefined,
    'aria-selected': isTab ? selected : undefined,
    'aria-pressed': isTab ? undefined : selected,
  };
}

/** An iPhone says nothing of these controls: there they are buttons. */
const unknownToPhone: readonly unknown[] = ['tab', 'combobox'];

export function Touchable({
  onPress,
  disabled = false,
  control,
  isFinal,
  role = 'button',
  style,
  ref,
  ...rest
}: TouchableProps) {
  const [appearance] = useState(appear);
  // Popups belong to no page, and are gone when the carer returns.
  const isOnPage = useContext(NavigationContext) !== undefined;
  const keys =
    Platform.OS === 'web' && role !== 'button' && onPress && !disabled ? browserKeys(onPress) : undefined;
  return (
    <Pressable
      {...rest}
      {...(Platform.OS === 'web' && describedForBrowser({ role, ...rest }))}
      {...keys}
      ref={useLine(ref)}
      role={Platform.OS === 'ios' && unknownToPhone.includes(role) ? 'button' : role}
      disabled={disabled}
      aria-disabled={disabled}
      onPress={
        onPress &&
        ((event) => {
          if (isStrayPress(event, { control: control ?? appearance, isFinal, ...appearance })) return;
          if (isOnPage && event) notePressed(event.currentTarget as unknown as View);
          onPress();
        })
      }
      style={(state) => [typeof style === 'function' ? style(state) : style, state.pressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.75 } });
