import { placeholder } from '@/utils/placeholder';

export function* shiftsSaga() {
  placeholder('Shifts', 'synchronises the shifts');
}
