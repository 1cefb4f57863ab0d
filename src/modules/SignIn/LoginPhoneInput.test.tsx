/*
 * Checks that the calling code first shown follows the region kept in the store, here for Britain
 * and Germany.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { settings } from '@/services/requests/region';
import { ReduxRegionStorage } from '@/state/regionSettings/ReduxRegionStorage';
import { regionSettingsSetRegionAction } from '@/state/regionSettings/regionSettingsActions';
import rootReducer from '@/state/rootReducer';
import { LoginPhoneInput } from './LoginPhoneInput';

test.each([
  ['GB', '+44'],
  ['DE', '+49'],
])('where the services of %s are asked, the number begins with %s', async (region, callingCode) => {
  const store = createStore(rootReducer);
  // The component asks the region settings, not the store, so they must be given this store first.
  settings.setStore(new ReduxRegionStorage(store));
  // Must come before the rendering, because the first country is worked out once, at mounting.
  store.dispatch(regionSettingsSetRegionAction(region));
  render(
    <Provider store={store}>
      <LoginPhoneInput />
    </Provider>,
  );
  expect(await screen.findByText(callingCode)).toBeVisible();
});
