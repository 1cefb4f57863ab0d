/*
 * Lets the carer choose the app's language from those the agency offers, plus the default and the
 * one in use. The list follows the order of `availableLocales`, not that of the offer, and an
 * offered locale that the app does not have drops out. A choice goes to `settings.change`; nothing
 * is dispatched from here.
 */
import isEqual from 'fast-deep-equal';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { availableLocales, defaultLocale, localeDisplayNames } from '@/i18n/language/locales';
import { settings } from '@/i18n/language/localeSettings';
import { getOfferedLocales } from '@/state/i18nSettings/offeredLocalesSelectors';
import { Select } from '@/ui/fields/Select';
import { I18nText } from '@/ui/text/I18nText';
import { ProfileSection } from './ProfileSection';

export function LanguageSetting() {
  const { t } = useTranslation();
  // Compared by content, so a new array with the same locales does not render the section again.
  const offered = useSelector(getOfferedLocales, isEqual);
  const chosen = settings.getLocale();
  // The chosen one stays in the list: the agency that the carer has switched to may not offer it.
  const locales = availableLocales.filter(
    (locale) => locale === defaultLocale || locale === chosen || offered.includes(locale),
  );
  // With one entry there is nothing to choose. If the agency offers nothing, the default in use
  // gives one entry and no section, while any other language in use gives two, so the carer can
  // still get back.
  if (locales.length === 1) return null;
  return (
    <ProfileSection title="profile_page.settings">
      <I18nText i18n="profile_page.language" fontSize="medium" color="darkGray" regular />
      <Select
        items={locales.map((value) => ({ value, label: localeDisplayNames[value] }))}
        value={chosen}
        onChange={(locale) => locale && settings.change(locale)}
        accessibilityLabel={t('profile_page.language')}
      />
    </ProfileSection>
  );
}
