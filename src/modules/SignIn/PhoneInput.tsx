/*
 * Puts a country button beside a phone number field. Country and number belong to the parent; kept
 * here is whether the picker is open. The button opens it, and both closing and choosing go
 * through the same function, which hands the focus back to the button.
 */
import { lazy, Suspense, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { TextInput } from '@/ui/fields/TextInput';
import type { describedBy } from '@/ui/text/ErrorText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { takeFocus } from '@/ui/touch/takeFocus';
import { Touchable } from '@/ui/touch/Touchable';
import type { Country } from './countries';
import { flagOf } from './flagOf';

/** What the hint needs. On a narrow phone the field takes a line of its own. */
const fieldWidth = 206;

/**
 * Loaded when it is first opened, so the list of countries does not weigh on the page before.
 * Until it has arrived, nothing is shown in its place.
 */
const CountryPicker = lazy(() => import('./CountryPicker'));

interface Props {
  country: Country;
  onCountryChange(country: Country): void;
  number: string;
  onNumberChange(number: string): void;
  onSubmit(): void;
  /** What is wrong with the number. */
  description: ReturnType<typeof describedBy>;
}

export function PhoneInput({
  country,
  onCountryChange,
  number,
  onNumberChange,
  onSubmit,
  description,
}: Props) {
  const { t } = useTranslation();
  const [isChoosing, setIsChoosing] = useState(false);
  // The field's basis grows with the type up to the theme's limit: at a scale of 1.2, if the limit
  // allows it, 206 becomes about 247. When button and field no longer fit side by side, the row
  // wraps.
  const { fontScale } = useWindowDimensions();
  // Kept so that the focus can return to the button that opened the picker.
  const control = useRef<View>(null);
  // The focus is moved in a later task, once the picker has had the chance to go. By then the
  // button may be gone too, hence the check.
  const close = () => {
    setIsChoosing(false);
    // The search held the focus, and took it along.
    setTimeout(() => control.current && takeFocus(control.current), 0);
  };
  return (
    <View style={styles.row}>
      <Touchable
        ref={control}
        aria-label={t('spoken.select_country')}
        aria-valuetext={`${country.code} +${country.callingCode}`}
        testID="country-picker"
        onPress={() => setIsChoosing(true)}
        style={styles.country}
      >
        <ThemedText maxFontSizeMultiplier={theme.maxFontScale}>{flagOf(country.code)}</ThemedText>
        <ThemedText maxFontSizeMultiplier={theme.maxFontScale}>+{country.callingCode}</ThemedText>
      </Touchable>
      <TextInput
        {...description}
        keyboardType="phone"
        autoComplete="tel"
        textContentType="telephoneNumber"
        placeholder={t('phone_input.entire_mobile_number')}
        accessibilityLabel={t('phone_input.entire_mobile_number')}
        value={number}
        onChangeText={onNumberChange}
        onSubmitEditing={onSubmit}
        returnKeyType="send"
        testID="phone-number-input"
        style={[
          styles.number,
          { flexBasis: fieldWidth * Math.min(fontScale, theme.maxFontScale) },
          !number && styles.hint,
        ]}
      />
      {isChoosing && (
        <Suspense fallback={null}>
          <CountryPicker
            onClose={close}
            onChoose={(chosen) => {
              // The picker leaves its closing to its user, so a choice has to close it here before
              // the country is passed on.
              close();
              onCountryChange(chosen);
            }}
          />
        </Suspense>
      )}
    </View>
  );
}

/**
 * The smaller type of the hint applies while the field is empty; the first digit brings back the
 * usual size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.xs },
  country: {
    minHeight: theme.controlHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xxs,
    paddingHorizontal: theme.space.sm,
    borderColor: theme.colors.gray,
    borderWidth: theme.borderWidths.default,
    borderRadius: theme.radii.card,
  },
  number: {
    flexGrow: 1,
    flexShrink: 1,
    paddingHorizontal: theme.space.sm,
    textAlignVertical: 'center',
  },
  // The hint is a whole sentence, in some languages a long one.
  hint: { fontSize: theme.fontSizes.medium },
});
