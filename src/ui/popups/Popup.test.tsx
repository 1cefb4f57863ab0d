/*
 * Tests popups together with the layer that draws them, since a `Popup` renders nothing where it
 * stands and only puts its card on a shared stack. The cases cover the buttons, a touch outside, a
 * locked app, popups on top of each other and the repeated tries to open the modal on iOS.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState, type ComponentProps, type ReactNode } from 'react';
import { Modal, Platform } from 'react-native';
import { Select } from '@/ui/fields/Select';
import { ThemedText } from '@/ui/text/ThemedText';
import { ForAnybodyContext } from './ForAnybodyContext';
import { Popup } from './Popup';
import { PopupLayer } from './PopupLayer';

const withLayer = (content: ReactNode) => (
  <>
    {content}
    <PopupLayer />
  </>
);

const popup = (props: Partial<ComponentProps<typeof Popup>>) => <Popup show title="Leave?" {...props} />;
/**
 * The backdrop is a plain view with responder handlers, so a simulated press would find nothing to
 * call.
 */
const touchOutside = () => fireEvent(screen.getByTestId('popup-backdrop'), 'responderRelease');

it('has a dismiss button only with a text and a handler, and an inactive confirm button while it is disabled', () => {
  const onConfirm = jest.fn();
  // The dismiss text comes without its handler at first, which must not be enough for a button.
  const props = { confirmText: 'Leave', onConfirm, dismissText: 'Stay' };
  render(withLayer(popup({ ...props, disableConfirmButton: true })));
  expect(screen.queryByRole('button', { name: 'Stay' })).toBeNull();
  expect(screen.getByRole('button', { name: 'Leave' })).toBeDisabled();

  // The popup keeps its id over a rerender, so its card is replaced on the stack instead of a
  // second one being added.
  screen.rerender(withLayer(popup({ ...props, onDismiss: jest.fn() })));
  expect(screen.getByRole('button', { name: 'Stay' })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Leave' }));
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

it('is dismissed by a touch outside only where that is wanted', () => {
  const onDismiss = jest.fn();
  render(withLayer(popup({ onDismiss })));
  touchOutside();
  expect(onDismiss).not.toHaveBeenCalled();
  screen.rerender(withLayer(popup({ onDismiss, dismissOnTouchOutside: true })));
  touchOutside();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

it('waits while the app is locked, unless anybody may read it', () => {
  const page = (isLocked: boolean) => (
    <>
      {popup({})}
      <ForAnybodyContext value>{popup({ title: 'Log out?' })}</ForAnybodyContext>
      <PopupLayer isLocked={isLocked} />
    </>
  );
  render(page(true));
  expect(screen.queryByText('Leave?')).toBeNull();
  expect(screen.getByText('Log out?')).toBeOnTheScreen();
  screen.rerender(page(false));
  // Both are drawn now, but "Log out?" was put on the stack later and lies on top. "Leave?" is
  // mounted without being displayed, so the query has to include hidden elements.
  expect(screen.getByText('Leave?', { includeHiddenElements: true })).toBeOnTheScreen();
});

it('lays the latest popup on top and returns to the one below', () => {
  // The choice is held by the form and not by the card. Choosing renders the form again, which
  // puts a fresh card in the old place on the stack, with "Chosen: de" in it.
  function Form() {
    const [region, setRegion] = useState<string>();
    return (
      <Popup show title="Where?">
        <Select
          accessibilityLabel="Region"
          placeholder="None"
          items={[{ label: 'Germany', value: 'de' }]}
          value={region}
          onChange={setRegion}
        />
        <ThemedText>Chosen: {region}</ThemedText>
      </Popup>
    );
  }
  render(withLayer(<Form />));
  fireEvent.press(screen.getByRole('button', { name: 'Region' }));
  expect(screen.queryByText('Where?')).toBeNull();
  fireEvent.press(screen.getByRole('radio', { name: 'Germany' }));
  expect(screen.getByText('Where?')).toBeVisible();
  expect(screen.getByText('Chosen: de')).toBeVisible();
});

it.each([
  ['ios', 3],
  ['android', 1],
] as const)(
  'is opened until it shows, since an iPhone may refuse it silently: on %s %d times',
  (os, times) => {
    jest.useFakeTimers();
    const platform = jest.replaceProperty(Platform, 'OS', os as 'ios');
    const open = jest.fn();
    // Its effect runs once for each mount, so `open` counts how often the modal was built.
    const Content = () => {
      useEffect(() => open(), []);
      return null;
    };
    render(withLayer(popup({ children: <Content /> })));
    // The waits double: the first try is followed by one after 1000 ms and another after 2000 ms,
    // which makes 3 on iOS. Each pause has its own `act`, because the next timer is only set once
    // the new try has been rendered.
    for (const pause of [1000, 2000]) act(() => jest.advanceTimersByTime(pause));
    act(() => screen.UNSAFE_getByType(Modal).props.onShow());
    // The next try would be due after 4000 ms. None comes in 5000, as the modal has reported that
    // it shows.
    act(() => jest.advanceTimersByTime(5000));
    expect(open).toHaveBeenCalledTimes(times);
    platform.restore();
    jest.useRealTimers();
  },
);
