import { HeaderBackButton } from './HeaderBackButton';
import { useOnlyWayBack } from './useOnlyWayBack';

/** For a screen that asks before it closes. */
export function OnlyBackButton({ onPress }: { onPress(): void }) {
  useOnlyWayBack(onPress);
  return <HeaderBackButton onPress={onPress} />;
}
