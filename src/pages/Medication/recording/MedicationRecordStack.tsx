/*
 * Sets up the record of a blister pack: which medicines it covers, what it is called, and which
 * screens come first. The first screen asks for one outcome for the pack, and "partially taken"
 * leads on to choosing the medicines that were left. Answers are kept per medicine id, and on
 * submission they are turned into observations together with the newest data of those medicines.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { withNumber } from '@/modules/Medication/MedicationCard';
import type { PageRoute } from '@/navigation/routeParams';
import { withProfiler } from '@/services/vendors/withProfiler';
import { capitalise } from '@/utils/capitalise';
import { useWholePack } from '../useWholePack';
import { type DosePageProps, withNewestDoses } from '../withNewestDoses';
import { BlisterPackMedicationNotTakenSelection } from './BlisterPackMedicationNotTakenSelection';
import { useDose } from './doseContext';
import { buildPackObservations, type PackValues, sameForAll } from './doseEvents';
import { DoseFlow } from './DoseFlow';
import { OutcomePage } from './OutcomePage';

/**
 * Serves both as the key under which the screen is registered and as the target that OutcomePage
 * navigates to, so the two cannot drift apart.
 */
const medicinesNotTaken = 'BlisterPackMedicationNotTakenSelection';

function BlisterPackOutcomeSelection() {
  const { t } = useTranslation();
  const { medications } = useDose();
  const [medicine, ...others] = medications;
  // True when one medicine is recorded out of a pack of several. One of three gives true, so
  // "partially taken" is not offered; a pack that holds a single medicine gives false and keeps
  // that answer.
  const isByItself = useWholePack(medications).length > 1 && !others.length;
  return (
    <OutcomePage
      title={
        others.length || !medicine
          ? t('medication.blister_outcome_selection.title')
          : t('medication.outcome_selection.title', {
              medication: medicine.product.vtm_name || medicine.product.full_name,
            })
      }
      texts="blister_outcome_selection"
      subject="blister"
      valueOf={(outcome) => sameForAll(medications, outcome)}
      eventOf={(words) => `Record dose - Start ${words.split(' ').map(capitalise).join(' ')}`}
      // Some of them were taken: of one that is recorded by itself nobody can say that.
      afterPartiallyTaken={isByItself ? null : medicinesNotTaken}
    />
  );
}

/**
 * The first key is the screen on which the record opens.
 */
const screens = {
  BlisterPackOutcomeSelection,
  [medicinesNotTaken]: BlisterPackMedicationNotTakenSelection,
};

/** What became of the medicines of a blister pack: one answer, or one for each. */
function MedicationRecordStack({ medications }: DosePageProps) {
  const { t } = useTranslation();
  const { count } = useRoute<PageRoute<'RecordBlisterPackDose'>>().params;
  // What the office takes out of the pack meanwhile may have been given already.
  const [opened] = useState(medications);
  // Keeps the medicines, and their order, from the moment of opening, but with their newest data.
  // If a and b were opened and the list now holds a changed b and a new c, the result is the old a
  // and the changed b; c is not added.
  const recorded = opened.map((known) => medications.find(({ id }) => id === known.id) ?? known);
  const pack = withNumber(t('medication.blister_pack_card.title'), count);
  // When only a part of the pack is recorded, the medicines are named after the pack, so that the
  // carer can tell which part it is.
  const isPart = recorded.length < useWholePack(recorded).length;
  const names = isPart ? recorded.map(({ product }) => product.full_name) : [];
  return (
    <DoseFlow<PackValues>
      medicine={[pack, ...names].join(', ')}
      medications={recorded}
      initialValues={{ administered: {} }}
      screens={screens}
      createObservations={(values) => buildPackObservations(recorded, values)}
    />
  );
}

export default withProfiler(withNewestDoses(MedicationRecordStack), { name: 'RecordBlisterPackDose' });
