import { placeholder } from '@/utils/placeholder';

export function* careLogSaga() {
  placeholder('Care log', 'downloads the submitted reports');
}
