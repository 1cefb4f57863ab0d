/*
 * Checks that closing a page withdraws the questions it asked and leaves those of others in the
 * queue.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { showGenericPopup } from '@/state/popup/popupActions';
import { createTestStore } from '../../../test/createTestStore';
import { useAsk } from './useAsk';

it('a page that closes takes its questions with it, and asks no more', () => {
  const store = createTestStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, unmount } = renderHook(useAsk, { wrapper });
  result.current({ title: 'Continue without a plan?' });
  // Dispatched past the hook, so it does not belong to the page and must outlast it.
  store.dispatch(showGenericPopup({ title: 'Sign in again' }));
  unmount();
  // The function outlives its page here, as in a slow request that answers late.
  result.current({ title: 'The code is wrong' });
  expect(store.getState().popup.queue.map(({ title }) => title)).toEqual(['Sign in again']);
});
