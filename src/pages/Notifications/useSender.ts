import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { getFullname } from '@/domain/personNames';
import type { Communication } from '@/services/records/communications';
import { getCaregiversById } from '@/state/caregivers/caregiversSelectors';
import { getAgencies } from '@/state/user/userSelectors';

/**
 * Who wrote a message, as far as the agency's directory on this phone knows, and for whom: two agencies may both have a
 * client of that name.
 */
export function useSender({ created_by, agency_id }: Communication) {
  const { t } = useTranslation();
  const person = useSelector(getCaregiversById)[created_by];
  const name = getFullname(person, t('notifications.unknown_user'));
  const agencies = useSelector(getAgencies);
  const agency = agencies.length > 1 ? agencies.find(({ id }) => id === agency_id)?.name : undefined;
  return { person, text: t('notifications.from_txt', { name }), agency };
}
