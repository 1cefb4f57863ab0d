import { ObservationStatus } from '@/domain/observationAnswers';
import { ItemSelectionScreen } from '@/modules/ObservationRecords/ItemSelectionScreen';
import { SelectionItem } from '@/modules/ObservationRecords/SelectionItem';

interface Props {
  title: string;
  description: string;
  /** A line drawing of what is asked about. */
  icon: string;
  /** The texts of the two answers. */
  observedLabel: string;
  notObservedLabel: string;
  observed?: boolean;
  /** What the names of the answers begin with, for tests. */
  testID?: string;
  onAnswer(observed: boolean): void;
}

/** Did the carer see it? */
export const ObservedQuestion = ({
  observedLabel,
  notObservedLabel,
  observed,
  testID,
  onAnswer,
  ...question
}: Props) => (
  <ItemSelectionScreen {...question} onItemSelected={(key) => onAnswer(key === ObservationStatus.OBSERVED)}>
    <SelectionItem
      key={ObservationStatus.OBSERVED}
      squareItem
      testID={testID && `${testID}-observed`}
      icon={ObservationStatus.OBSERVED}
      label={observedLabel}
      selected={observed === true}
    />
    <SelectionItem
      key={ObservationStatus.NOT_OBSERVED}
      squareItem
      testID={testID && `${testID}-not-observed`}
      icon={ObservationStatus.NOT_OBSERVED}
      label={notObservedLabel}
      selected={observed === false}
    />
  </ItemSelectionScreen>
);
