import { useId, type Ref } from 'react';
import { Platform, StyleSheet, Text, TextInput, type TextInputProps } from 'react-native';

interface Props extends TextInputProps {
  ref?: Ref<TextInput>;
}

/**
 * The platform's field. Android doesn't read the label of one that shows a text or a placeholder, unless the label is a
 * text of its own.
 */
export function NamedTextInput({ 'aria-label': label, accessibilityLabel = label, ...field }: Props) {
  const id = useId();
  if (Platform.OS !== 'android' || !accessibilityLabel)
    return <TextInput accessibilityLabel={accessibilityLabel} {...field} />;
  return (
    <>
      <Text nativeID={id} importantForAccessibility="no" numberOfLines={1} style={styles.name}>
        {accessibilityLabel}
      </Text>
      <TextInput accessibilityLabelledBy={id} {...field} />
    </>
  );
}

const styles = StyleSheet.create({
  // What has no size can't be read.
  name: { position: 'absolute', width: 1, height: 1, opacity: 0.02 },
});
