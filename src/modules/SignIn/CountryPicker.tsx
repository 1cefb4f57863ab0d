import { useState } from 'react';
import { FlatList, Modal, StyleSheet, View } from 'react-native';
import { EmptyState } from '@/ui/EmptyState';
import { IconButton } from '@/ui/IconButton';
import { PageContainer } from '@/ui/PageContainer';
import { StatusBarArea } from '@/ui/StatusBarArea';
import { TextInput } from '@/ui/TextInput';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { countries, type Country } from './countries';
import { flagOf } from './flagOf';

const simplify = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .trim();

function find(wanted: string) {
  const text = simplify(wanted);
  const digits = text.replace(/^(\+|00)/, '');
  return countries.filter(({ name, callingCode }) =>
    /^\d+$/.test(digits) ? callingCode.startsWith(digits) : simplify(name).includes(text),
  );
}

interface Props {
  onChoose(country: Country): void;
  onClose(): void;
}

export default function CountryPicker({ onChoose, onClose }: Props) {
  const [wanted, setWanted] = useState('');
  return (
    <Modal onRequestClose={onClose}>
      <PageContainer>
        <StatusBarArea />
        <View style={styles.search}>
          <TextInput
            autoFocus
            autoCorrect={false}
            value={wanted}
            onChangeText={setWanted}
            placeholder="Search"
            accessibilityLabel="Search"
            style={styles.field}
          />
          <IconButton icon="Close" accessibilityLabel="Close" onPress={onClose} />
        </View>
        <FlatList
          data={find(wanted)}
          keyExtractor={({ code }) => code}
          keyboardShouldPersistTaps="handled"
          initialNumToRender={20}
          ListEmptyComponent={<EmptyState subtitle="No country found" />}
          renderItem={({ item }) => (
            <Touchable onPress={() => onChoose(item)} style={styles.row}>
              <ThemedText fontSize="h4">{flagOf(item.code)}</ThemedText>
              <ThemedText regular style={styles.name}>
                {item.name}
              </ThemedText>
              <ThemedText regular color="darkGray">
                +{item.callingCode}
              </ThemedText>
            </Touchable>
          )}
        />
      </PageContainer>
    </Modal>
  );
}

const styles = StyleSheet.create({
  search: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs, padding: theme.space.med },
  field: { flex: 1 },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
    paddingHorizontal: theme.space.med,
    paddingVertical: theme.space.xs,
  },
  name: { flex: 1 },
});
