import { LinkButton } from '@/ui/LinkButton';

/** Empties the page. What was recorded before stays until that is submitted. */
export const ClearObservationButton = ({ onPress }: { onPress(): void }) => (
  <LinkButton text="Clear observation" clickHandler={onPress} />
);
