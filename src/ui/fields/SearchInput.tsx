/*
 * Lays a magnifier icon over the left end of a text field made for searching. The text belongs to
 * the parent: each change goes out through `onTextChange` and comes back as `searchText`.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import type { KitProps } from '@/ui/kitProps';
import { theme } from '@/ui/theme';
import { TextInput } from './TextInput';

interface Props extends KitProps {
  searchText: string;
  onTextChange(text: string): void;
  /** Without it the name of a person is asked for. */
  placeholder?: string;
  autoFocus?: boolean;
}

/**
 * What is left in `rest` goes to the outer view and not to the field, so a `testID` finds the
 * whole control.
 */
export function SearchInput({ searchText, onTextChange, placeholder, autoFocus = false, ...rest }: Props) {
  const { t } = useTranslation();
  return (
    <View {...rest}>
      <TextInput
        role="searchbox"
        returnKeyType="search"
        autoCorrect={false}
        autoFocus={autoFocus}
        placeholder={placeholder ?? t('search_page.search_text_input.enter_name')}
        value={searchText}
        onChangeText={onTextChange}
        style={styles.field}
      />
      <SvgIcon name="Search" size="lg" iconColour="darkGray" style={styles.icon} />
    </View>
  );
}

/**
 * The icon lies on top of the field, so the field's left padding keeps the text clear of it, and
 * `pointerEvents` lets a tap on the icon reach the field.
 */
const styles = StyleSheet.create({
  field: { paddingLeft: theme.space.xxl - theme.space.sm },
  icon: { position: 'absolute', top: 14, left: 14, pointerEvents: 'none' },
});
