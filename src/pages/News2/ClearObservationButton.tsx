import { LinkButton } from '@/ui/buttons/LinkButton';

/** Empties the page. What was recorded before stays until that is submitted. */
export const ClearObservationButton = ({ onPress }: { onPress(): void }) => (
  <LinkButton text="Clear observation" clickHandler={onPress} />
);
