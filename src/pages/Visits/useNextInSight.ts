import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView } from 'react-native';
import { theme } from '@/ui/theme';

/**
 * In a low window the next step would lie below the end of the page, and the check-out behind the button that is left.
 * Each is brought into sight once; after that the page stands where the carer puts it.
 */
export function useNextInSight(next: string | undefined, isCheckedOut: boolean) {
  const list = useRef<ScrollView>(null);
  const room = useRef(0);
  const ends = useRef(new Map<string, number>());
  const shown = useRef<string>(undefined);

  const showNext = () => {
    const end = next && ends.current.get(next);
    if (!end || !room.current || shown.current === next) return;
    shown.current = next;
    list.current?.scrollTo({ y: Math.max(0, end + theme.space.med - room.current), animated: false });
  };
  useEffect(showNext);
  const showCheckOut = () => {
    if (!isCheckedOut || shown.current === 'submit') return;
    shown.current = 'submit';
    list.current?.scrollToEnd({ animated: false });
  };
  return {
    listProps: {
      ref: list,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        room.current = nativeEvent.layout.height;
        showNext();
      },
      onContentSizeChange: showCheckOut,
    },
    onStepLayout: (name: string, { y, height }: LayoutRectangle) => {
      ends.current.set(name, height && y + height);
      showNext();
    },
  };
}
