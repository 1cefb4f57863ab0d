import {
  useIsFocused,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { useBackButton } from '@/services/phone/useBackButton';

/** While the screen is in front, no swipe closes it, nor one of those that it stands in. */
function useWithoutSwipe() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const allow = (gestureEnabled: boolean) => {
      for (let around: typeof navigation | undefined = navigation; around; around = around.getParent())
        around.setOptions({ gestureEnabled });
    };
    allow(false);
    return () => allow(true);
  }, [navigation, isFocused]);
}

/** For a control that asks before its screen closes: the phone's back button does the same, and no swipe gets around it. */
export function useOnlyWayBack(onPress: () => void) {
  useWithoutSwipe();
  useBackButton(onPress);
}
