import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { getFullname } from '@/domain/personNames';
import type { Communication } from '@/services/records/communications';
import { getCaregiversById } from '@/state/caregivers/caregiversSelectors';

/** Who wrote a message, as far as the agency's directory on this phone knows. */
export function useSender({ created_by }: Communication) {
  const { t } = useTranslation();
  const person = useSelector(getCaregiversById)[created_by];
  const name = getFullname(person, t('notifications.unknown_user'));
  return { person, text: t('notifications.from_txt', { name }) };
}
