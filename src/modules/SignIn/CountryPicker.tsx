/*
 * Lets the carer pick a country from a searchable list that fills the screen. The list is built
 * once for a language, with a name to show and the words to search in. What is typed is matched
 * against calling codes if it is a number, and otherwise against the words. The choice goes to the
 * caller, which also has to take the picker away.
 */
import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, Modal, StyleSheet } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextInput } from '@/ui/fields/TextInput';
import { EmptyState } from '@/ui/page/EmptyState';
import { HeadSheet } from '@/ui/page/HeadSheet';
import { PageContainer } from '@/ui/page/PageContainer';
import { underHead } from '@/ui/page/underHead';
import { StatusBarArea } from '@/ui/screen/StatusBarArea';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { inPlainLetters, searchFor } from '@/utils/inPlainLetters';
import { countries, type Country } from './countries';
import { countryNames } from './countryNames';
import { flagOf } from './flagOf';

/** In the carer's language, and found by their English names too. */
function getCountries(language: string) {
  // Names are kept by the two letters of the language, so "de-AT" finds those of "de".
  const names = countryNames[language.slice(0, 2)];
  // Without names in that language the list keeps its given order and its own names.
  if (!names) return countries.map((country) => ({ ...country, words: country.name }));
  // The map makes a new array, and that matters: sort works in place and would otherwise reorder
  // the shared list.
  return countries
    .map((country) => {
      // The translated name is shown and sorted by, while the words hold both names for the
      // search.
      const name = names[country.code];
      return { ...country, name, words: `${name} ${country.name}` };
    })
    .sort((one, other) => (inPlainLetters(one.name) < inPlainLetters(other.name) ? -1 : 1));
}

function find(list: ReturnType<typeof getCountries>, wanted: string) {
  const isFound = searchFor(wanted);
  // "+49", "0049" and "49" all leave "49". Calling codes are compared from their beginning, so "4"
  // already finds +44 and +49.
  const digits = wanted.trim().replace(/^(\+|00)/, '');
  return list.filter(({ words, callingCode }) =>
    /^\d+$/.test(digits) ? callingCode.startsWith(digits) : isFound(words),
  );
}

interface Props {
  /**
   * Choosing does not close the picker by itself.
   */
  onChoose(country: Country): void;
  /**
   * Called by the close button and by Android's back button.
   */
  onClose(): void;
}

/**
 * The default export is what React's lazy loading in PhoneInput expects.
 */
export default function CountryPicker({ onChoose, onClose }: Props) {
  const { t, i18n } = useTranslation();
  const { language } = i18n;
  // Translating and sorting wait for a change of language; the filter below runs at each render.
  const list = useMemo(() => getCountries(language), [language]);
  const [wanted, setWanted] = useState('');
  return (
    <Modal onRequestClose={onClose} aria-label={t('spoken.select_country')}>
      <PageContainer>
        <StatusBarArea />
        <HeadSheet style={styles.search}>
          <TextInput
            autoFocus
            autoCorrect={false}
            value={wanted}
            onChangeText={setWanted}
            placeholder={t('spoken.search')}
            accessibilityLabel={t('spoken.search')}
            style={styles.field}
          />
          <IconButton icon="Close" accessibilityLabel={t('spoken.close')} onPress={onClose} />
        </HeadSheet>
        <FlatList
          aria-label={t('spoken.select_country')}
          data={find(list, wanted)}
          keyExtractor={({ code }) => code}
          keyboardShouldPersistTaps="handled"
          initialNumToRender={20}
          style={underHead.list}
          contentContainerStyle={underHead.content}
          ListEmptyComponent={<EmptyState subtitle={t('login.no_country_found')} />}
          renderItem={({ item }) => (
            <Touchable onPress={() => onChoose(item)} style={styles.row}>
              <ThemedText fontSize="h4">{flagOf(item.code)}</ThemedText>
              <ThemedText style={styles.name}>{item.name}</ThemedText>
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
  search: { paddingTop: theme.space.med, flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
  field: { flex: 1 },
  row: {
    minHeight: theme.space.ctaHeight,
    marginHorizontal: theme.space.med,
    marginBottom: theme.space.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
    paddingHorizontal: 14,
    paddingVertical: theme.space.xs,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lightPurple,
    borderWidth: theme.borderWidths.default,
    borderRadius: theme.radii.card,
  },
  name: { flex: 1 },
});
