/*
 * Checks two gates on the same permission, one of them negated, while the state beneath them
 * changes: granted, then refused, then nobody signed in. A tiny store stands in for the app's own,
 * and its `set` action replaces the whole state.
 */
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { AgencyPermissions } from '@/domain/permissions';
import { ThemedText } from '@/ui/text/ThemedText';
import { PermissionControl } from './PermissionControl';

const { VISITS_LIST } = AgencyPermissions;
const signedIn = (permissions: string[]) => ({
  user: { user: { identity: { user: { id: 'me' }, permissions } } },
});

test('children follow the permission, and go when the user signs out', () => {
  const store = createStore(
    (state: unknown = signedIn([VISITS_LIST]), action: { type: string; state?: unknown }) =>
      action.type === 'set' ? action.state : state,
  );
  // A mock as the child shows that the function is not even called while its gate is closed.
  const whenRefused = jest.fn(() => <ThemedText>refused</ThemedText>);
  const { queryByText } = render(
    <Provider store={store}>
      <PermissionControl has={VISITS_LIST}>
        <ThemedText>granted</ThemedText>
      </PermissionControl>
      <PermissionControl has={VISITS_LIST} not>
        {whenRefused}
      </PermissionControl>
    </Provider>,
  );
  const shown = () => ['granted', 'refused'].filter((text) => queryByText(text));
  expect(shown()).toEqual(['granted']);
  expect(whenRefused).not.toHaveBeenCalled();

  act(() => void store.dispatch({ type: 'set', state: signedIn([]) }));
  expect(shown()).toEqual(['refused']);

  // Without an identity the permission is unknown and not refused, so the negated gate has to stay
  // empty as well.
  act(() => void store.dispatch({ type: 'set', state: { user: { user: {} } } }));
  expect(shown()).toEqual([]);
});
