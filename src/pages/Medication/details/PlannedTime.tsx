import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { plannedTimeOf } from '@/i18n/texts/plannedTimes';
import { ThemedText } from '@/ui/text/ThemedText';

interface Props {
  dose?: MedicationTaskInstance;
  /** What else stands below the page's title. */
  children?: string;
}

/** Below the name of a medicine: which of its doses the page is about. */
export function PlannedTime({ dose, children }: Props) {
  const time = plannedTimeOf(dose);
  return (
    <>
      {time ? (
        <ThemedText fontSize="h5" fontWeight="bold">
          {time}
        </ThemedText>
      ) : null}
      {children ? (
        <ThemedText regular color="darkGray">
          {children}
        </ThemedText>
      ) : null}
    </>
  );
}
