import { placeholder } from '@/utils/placeholder';

export function* medicationHistorySaga() {
  placeholder('Medication', "downloads a client's medication history");
}
