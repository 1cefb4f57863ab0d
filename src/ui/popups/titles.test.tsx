/*
 * Checks that each kind of title gets the screen reader's focus when its page, sheet or popup
 * appears. A table pairs a description with a function that brings the title up, and one test runs
 * them all. It spies on the accessibility events and looks only at the last, so earlier ones, such
 * as that of a first question, do no harm.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { createRef, type ComponentProps, type ReactElement } from 'react';
import { AccessibilityInfo, type TextProps } from 'react-native';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { PageHeading } from '@/ui/page/PageHeading';
import { PageTitle } from '@/ui/text/PageTitle';
import { followPage } from '@/ui/touch/pageFocus';
import { BottomSheet, type BottomSheetHandle } from './BottomSheet';
import { PopupCard } from './PopupCard';
import { SheetTitle } from './SheetTitle';

jest.mock('react-native-gesture-handler', () => ({ GestureHandlerRootView: 'GestureHandlerRootView' }));
/** Rises at once. */
jest.mock('@gorhom/bottom-sheet', () => {
  // Jest lifts `jest.mock` above the imports, so the factory has to fetch React by itself.
  const { useEffect } = jest.requireActual('react');
  return {
    ...jest.requireActual('@gorhom/bottom-sheet/mock'),
    __esModule: true,
    // Position 0 is what a sheet reports once it is open, and `BottomSheet` answers it by focusing
    // its title. The handler is a new one after each render, so the effect may run again; that
    // ends as soon as the state no longer changes.
    default: function Sheet({ children, onChange }: { children: unknown; onChange(position: number): void }) {
      useEffect(() => onChange(0), [onChange]);
      return children;
    },
  };
});

const navigation = { isFocused: () => true } as ComponentProps<typeof NavigationContext>['value'];
/**
 * The key of the title serves as the key of the route, too, so each case is a route of its own.
 */
const openPage = (title: ReactElement) => {
  render(<NavigationContext value={navigation}>{title}</NavigationContext>);
  followPage({ index: 0, routes: [{ key: title.key ?? '', name: 'page' }] });
};

const title = 'Zinc ointment';
const openings: [what: string, open: () => void][] = [
  ['a page', () => openPage(<PageTitle key="title">{title}</PageTitle>)],
  ['a page with a sheet at its top', () => openPage(<PageHeading key="heading" title={title} />)],
  ['a page with its title in the header', () => openPage(<HeaderTitle key="header" title={title} />)],
  [
    'a sheet',
    () => {
      const sheet = createRef<BottomSheetHandle>();
      render(
        <BottomSheet ref={sheet}>
          <SheetTitle>{title}</SheetTitle>
        </BottomSheet>,
      );
      act(() => sheet.current?.open());
    },
  ],
  [
    'the second of two questions',
    () => {
      // The rerender changes nothing but the title, which is also the heading's key: a new heading
      // is mounted and has to be focused in turn.
      render(<PopupCard title="Record it?" onTouchOutside={jest.fn()} />);
      screen.rerender(<PopupCard title={title} onTouchOutside={jest.fn()} />);
    },
  ],
];

test.each(openings)("a phone's reader goes on at the title of %s, which can hold its focus", (_, open) => {
  jest.useFakeTimers();
  const send = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReturnValue(undefined);
  open();
  act(() => jest.advanceTimersByTime(1000));
  // The event was sent to a mounted element, whose props tell what it says and whether it can be
  // focused. The children may be one text or a list that begins with it; flattening covers both.
  const [{ props }, event] = send.mock.lastCall as unknown as [{ props: TextProps }, string];
  expect([event, [props.children].flat()[0]]).toEqual(['focus', title]);
  // Android passes over whatever isn't.
  expect(props.accessible).toBe(true);
  jest.useRealTimers();
});
