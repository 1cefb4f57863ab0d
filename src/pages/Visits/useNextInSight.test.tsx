/*
 * Plays a visit through the hook with a fake scroll view that notes each scroll: layouts arrive,
 * the next step changes, then the carer checks out. Repeated layouts and size changes must add no
 * further scroll.
 */
import { renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useNextInSight } from './useNextInSight';

const layout = (y: number, height: number) => ({ x: 0, y, width: 320, height });
const heard = (y: number, height: number) =>
  ({ nativeEvent: { layout: layout(y, height) } }) as LayoutChangeEvent;

test('a low window is scrolled once to each next step, then to the check-out, and stays where the carer puts it', () => {
  const { result, rerender } = renderHook(
    ({ next, isCheckedOut }: { next?: string; isCheckedOut: boolean }) => useNextInSight(next, isCheckedOut),
    { initialProps: { next: 'check in', isCheckedOut: false } as { next?: string; isCheckedOut: boolean } },
  );
  const positions: unknown[] = [];
  result.current.listProps.ref.current = {
    scrollTo: ({ y }: { y: number }) => positions.push(y),
    scrollToEnd: () => positions.push('end'),
  } as unknown as ScrollView;
  // The steps end at 384 and 552. Drawn before the list has told its height, they can't scroll
  // yet.
  const drawSteps = () => {
    result.current.onStepLayout('check in', layout(300, 84));
    result.current.onStepLayout('sbard', layout(480, 72));
  };

  drawSteps();
  result.current.listProps.onLayout(heard(0, 512));
  rerender({ next: 'sbard', isCheckedOut: false });
  drawSteps();
  rerender({ isCheckedOut: true });
  result.current.listProps.onContentSizeChange();
  result.current.listProps.onContentSizeChange();
  // 384 + 16 - 512 is below zero and becomes 0; the second step gives 56; the check-out scrolls to
  // the end once, though the size changed twice.
  expect(positions).toEqual([0, 480 + 72 + 16 - 512, 'end']);
});
