import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useContext, useRef } from 'react';
import type { StatusBarConfig } from '@/ui/theme';
import { SetStatusBarContext } from './OrvaneStatusBarContext';

/**
 * A setter of this screen's own setting, which holds while the screen has the focus. The next screen may set its own
 * before this one is told that it lost the focus, so a screen clears nothing but what it set itself.
 */
export function useUpdateOrvaneStatusBar() {
  const setValue = useContext(SetStatusBarContext);
  const navigation = useNavigation();
  const own = useRef<StatusBarConfig>(undefined);

  useFocusEffect(
    useCallback(() => {
      if (own.current) setValue(own.current);
      return () => setValue((shown) => (shown === own.current ? undefined : shown));
    }, [setValue]),
  );

  return useCallback(
    (config?: StatusBarConfig) => {
      const earlier = own.current;
      // A copy: two screens may set the same configuration.
      own.current = config && { ...config };
      const wanted = own.current;
      if (navigation.isFocused()) setValue((shown) => wanted ?? (shown === earlier ? undefined : shown));
    },
    [navigation, setValue],
  );
}
