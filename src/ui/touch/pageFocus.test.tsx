/*
 * Checks where the focus goes as pages open and close, with `open` in place of the navigator and a
 * mock that records what would take the focus. `followPage` keeps its trail between tests, so each
 * begins by going to home and emptying that record.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { PageTitle } from '@/ui/text/PageTitle';
import { followPage } from './pageFocus';
import { takeFocus } from './takeFocus';
import { Touchable } from './Touchable';

jest.mock('./takeFocus', () => ({ takeFocus: jest.fn(() => true) }));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const navigation = { isFocused: () => true } as ComponentProps<typeof NavigationContext>['value'];
const onScreen = (page: ReactNode) => <NavigationContext value={navigation}>{page}</NavigationContext>;
const open = (...pages: string[]) =>
  followPage({ index: pages.length - 1, routes: pages.map((key) => ({ key, name: key })) });

/** What took the focus since the last look. */
function focused() {
  // A second outlasts the delay before the focus moves; `splice` empties the record, so each look
  // finds only what is new.
  act(() => jest.advanceTimersByTime(1000));
  const { calls } = jest.mocked(takeFocus).mock;
  return calls.splice(0).map(([{ props }]) => (props as { children?: unknown }).children ?? props);
}

test('a page is read from its title, once; what stands in for a loading page takes over', () => {
  open('home');
  focused();
  render(onScreen(<HeaderTitle title="11-17 May" />));
  open('home', 'visits');
  expect(focused()).toHaveLength(1);
  screen.rerender(onScreen(<HeaderTitle title="18-24 May" />));
  expect(focused()).toEqual([]);
  // The title that was read is gone now, not only changed, so the next one to appear takes the
  // focus.
  screen.rerender(onScreen(<PageTitle>Visit with Ivy</PageTitle>));
  expect(focused()).toHaveLength(1);
});

test('the way back ends at the control that led away, or at the title once that has gone', () => {
  const card = { isConnected: true, props: { children: 'card' } };
  render(
    onScreen(
      <>
        <PageTitle>Home</PageTitle>
        <Touchable testID="card" onPress={() => open('home', 'visit')} />
      </>,
    ),
  );
  const goAndReturn = () => {
    open('home');
    focused();
    // `currentTarget` is what the trail keeps for home, so `isConnected` on the card decides
    // whether the way back ends there.
    fireEvent.press(screen.getByTestId('card'), { currentTarget: card });
    focused();
    open('home');
    return focused();
  };
  expect(goAndReturn()).toEqual(['card']);
  card.isConnected = false;
  expect(goAndReturn()).toEqual(['Home']);
});
