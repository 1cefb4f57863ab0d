/*
 * Renders a report section inside the providers it needs, on a store with a visit already in
 * progress, and returns that store so that a test can compare it with the screen. The press
 * helpers then work on the rendered screen.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import '@/i18n/i18n';
import { VisitOnScreen } from '@/modules/ObservationRecords/VisitOnScreen';
import { navigationRef } from '@/navigation/navigationService';
import { startVisit } from '@/state/visit/visitActions';
import { visitSaga } from '@/state/visit/visitSaga';
import { PopupLayer } from '@/ui/popups/PopupLayer';
import { createTestStore } from './createTestStore';

/** A section of the report of a visit in progress, which keeps what is recorded. */
export function openReportSection(Section: ComponentType) {
  // The order counts: a saga can run only once the store has taken up its middleware, and it must
  // run before startVisit to see that action.
  const saga = createSagaMiddleware();
  const store = createTestStore(saga);
  saga.run(visitSaga);
  store.dispatch(startVisit('edith', 'me', 'v1', null));
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <VisitOnScreen>
          <Section />
        </VisitOnScreen>
        <PopupLayer />
      </NavigationContainer>
    </Provider>,
  );
  return store;
}

/**
 * The async act waits for updates that follow the press in promises. getBy throws unless exactly
 * one element matches.
 */
export const press = (label: string) => act(async () => fireEvent.press(screen.getByLabelText(label)));
export const pressText = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
