/*
 * Sets up the record of one dose: a single opening question, then the shared steps of DoseFlow.
 * Here the form stores the outcome as a plain string, where a pack stores an object by medicine
 * id.
 */
import { useTranslation } from 'react-i18next';
import { withProfiler } from '@/services/vendors/withProfiler';
import { capitalise } from '@/utils/capitalise';
import { type DosePageProps, withNewestDoses } from '../withNewestDoses';
import { useDose } from './doseContext';
import { buildObservations, type SingleDoseValues } from './doseEvents';
import { DoseFlow } from './DoseFlow';
import { OutcomePage } from './OutcomePage';

function MedicationOutcomeSelection() {
  const { t } = useTranslation();
  // The context starts with an empty list, so there may be no dose; then, or when `vtm_name` is
  // empty, the title falls back to a general word.
  const [dose] = useDose().medications;
  const medication = dose?.product.vtm_name || 'medication';
  return (
    <OutcomePage
      title={t('medication.outcome_selection.title', { medication })}
      texts="outcome_selection"
      subject="medication"
      valueOf={(outcome) => outcome}
      eventOf={(words) => `Record Dose - Start ${capitalise(words)}`}
    />
  );
}

const screens = { MedicationOutcomeSelection };

/** What became of one dose. */
function RecordDoseStack({ medications }: DosePageProps) {
  // Only the first medicine is turned into observations.
  const [medication] = medications;
  return (
    <DoseFlow<SingleDoseValues>
      medicine={medication.product.full_name}
      medications={medications}
      initialValues={{ note: '' }}
      screens={screens}
      createObservations={(values) => buildObservations(medication, values)}
    />
  );
}

export default withProfiler(withNewestDoses(RecordDoseStack), { name: 'RecordDose' });
