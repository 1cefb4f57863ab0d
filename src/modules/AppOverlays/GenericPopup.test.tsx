/*
 * Drives the popup through the real reducer: a test raises a record, presses a button and looks at
 * what is left on screen. This covers the whole round from the store to the buttons and back,
 * including the hiding that goes with each press.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';
import '@/i18n/i18n';
import { showGenericPopup } from '@/state/popup/popupActions';
import { popupReducer } from '@/state/popup/popupReducer';
import type { PopupRecord } from '@/state/popup/popupTypes';
import { PopupLayer } from '@/ui/popups/PopupLayer';
import { GenericPopup } from './GenericPopup';

/**
 * The layer is rendered beside the popup, as the app does it, and the store is returned so that a
 * test can compare its dispatch.
 */
function setUp() {
  const store = createStore(combineReducers({ popup: popupReducer }));
  render(
    <Provider store={store}>
      <GenericPopup />
      <PopupLayer />
    </Provider>,
  );
  return { store, raise: (popup: PopupRecord) => act(() => void store.dispatch(showGenericPopup(popup))) };
}

it('hides before its handler runs, so that the handler can raise the next popup', () => {
  const { raise } = setUp();
  raise({
    title: 'First',
    subtitle: 'One visit is still open.',
    // If hiding came after the handler, it would take away this second popup. Its null dismissText
    // leaves out the button, whereas the first popup, which names no text, gets the default
    // "Dismiss".
    onConfirm: (dispatch) => dispatch(showGenericPopup({ title: 'Second', dismissText: null })),
  });
  expect(screen.getByText('One visit is still open.')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Dismiss' })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));

  expect(screen.getByText('Second')).toBeOnTheScreen();
  expect(screen.queryByText('One visit is still open.')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Dismiss' })).toBeNull();
});

it('offers actions instead of the two buttons', () => {
  const { raise, store } = setUp();
  const handle = jest.fn();
  raise({ title: 'Where to?', actions: [{ name: 'Open the visit', type: 'primary', handle }] });
  expect(screen.getAllByRole('button')).toHaveLength(1);
  fireEvent.press(screen.getByRole('button', { name: 'Open the visit' }));
  // A handler gets the store's own dispatch, so a popup record needs no store of its own to act
  // on.
  expect(handle).toHaveBeenCalledWith(store.dispatch);
  expect(screen.queryByText('Where to?')).toBeNull();
});
