import { useTranslation } from 'react-i18next';
import { AgencyPermissions } from '@/domain/permissions';
import { localeDisplayNames, type Locale } from '@/i18n/language/locales';
import { settings } from '@/i18n/language/localeSettings';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { Select } from '@/ui/fields/Select';
import { I18nText } from '@/ui/text/I18nText';
import { ProfileSection } from './ProfileSection';

export function LanguageSetting() {
  const { t } = useTranslation();
  const others: [isOffered: boolean | undefined, locale: Locale][] = [
    [useHasPermission(AgencyPermissions.LANGUAGE_ES), 'es-ES'],
    [useHasPermission(AgencyPermissions.LANGUAGE_FR), 'fr-FR'],
    [useHasPermission(AgencyPermissions.LANGUAGE_DE), 'de-DE'],
  ];
  const chosen = settings.getLocale();
  // The chosen one stays in the list: the agency that the carer has switched to may not offer it.
  const offered = others.flatMap(([isOffered, locale]) => (isOffered || locale === chosen ? [locale] : []));
  if (!offered.length) return null;
  const locales: Locale[] = ['en-GB', ...offered];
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
