import { placeholder } from '@/utils/placeholder';

export function* carePlanSaga() {
  placeholder('Care plan', 'downloads care plans');
}
