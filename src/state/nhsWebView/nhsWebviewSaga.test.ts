/*
 * Runs the saga against the real root reducer, with only the two token requests replaced. The page
 * is opened, closed and opened again, and the answers are then given in turn to see which of them
 * reaches the store.
 */
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import '@/i18n/i18n';
import type { TokenResponse } from '@/services/requests/oauth';
import { getAuthenticationToken, getFreshAuthenticationToken } from '@/services/requests/session';
import rootReducer from '../rootReducer';
import * as actions from './nhsWebViewActions';
import { nhsWebviewSaga } from './nhsWebviewSaga';

jest.mock('@/services/requests/session', () => ({
  ...jest.requireActual('@/services/requests/session'),
  getAuthenticationToken: jest.fn(),
  getFreshAuthenticationToken: jest.fn(),
}));

const tokenOf = (access_token: string) => ({ access_token }) as TokenResponse;
/**
 * A timer fires only after the pending promise callbacks have run, so the saga has gone as far as
 * it can by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

test('a token that was asked for by an earlier opening never reaches the next one', async () => {
  // Holds the resolver of each request in the order of asking, so the test decides when an answer
  // comes.
  const answers: ((access_token: string) => void)[] = [];
  // With a stored token the saga goes on to ask for a fresh one; without it, no request would be
  // held in `answers`.
  jest.mocked(getAuthenticationToken).mockResolvedValue(tokenOf('stored'));
  jest
    .mocked(getFreshAuthenticationToken)
    .mockImplementation(
      () => new Promise((resolve) => answers.push((access_token) => resolve(tokenOf(access_token)))),
    );
  const saga = createSagaMiddleware();
  const { dispatch, getState } = createStore(rootReducer, applyMiddleware(saga));
  saga.run(nhsWebviewSaga);
  const open = async () => {
    dispatch(actions.createAssessmentId());
    dispatch(actions.validateToken());
    await settled();
  };

  await open();
  dispatch(actions.setError(true));
  // Closing the page cancels the first validation while its request is still open.
  dispatch(actions.removeToken());
  await open();
  answers[0]!('late');
  await settled();
  // Loading is still true because the second request is unanswered: the late answer has neither
  // set a token nor ended the wait.
  expect(getState().nhsWebView).toMatchObject({ error: false, loading: true });
  expect(getState().nhsWebView.token).toBeUndefined();
  answers[1]!('new');
  await settled();
  expect(getState().nhsWebView).toMatchObject({ error: false, loading: false, token: 'new' });
});
