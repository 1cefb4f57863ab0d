import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { HeaderBackButton } from './HeaderBackButton';
import { useOnlyWayBack } from './useOnlyWayBack';

/** For a screen that asks before it closes. */
export function OnlyBackButton({ onPress }: { onPress(): void }) {
  useOnlyWayBack(onPress);
  return <HeaderBackButton onPress={onPress} />;
}

/** The same where only the content of the screen knows what to ask, and the header stands outside. */
export function useOnlyBackButton(onPress: () => void) {
  const navigation = useNavigation();
  const press = useEffectEvent(onPress);
  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <OnlyBackButton onPress={() => press()} /> });
  }, [navigation]);
}
