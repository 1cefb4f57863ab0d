/*
 * Follows two flags on a signed-in phone through a download with a choice, a failed download and a
 * logout. The sandbox plays the agency, and the selector tells what counts at each point.
 */
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import { logout } from '../user/userActions';
import { orvaneFeatureFlagEnabledForAgency } from './orvaneFeatureFlagsSelectors';
import { fetchOrvaneFeatureFlags } from './orvaneFeatureFlagsSteps';
import { OrvaneFeatureFlag } from './orvaneFeatureFlagsTypes';

const sandbox = sandboxForTests();
beforeAll(async () => {
  await sandbox.reset('day');
});

test("the agency's choice counts, else the default; a failed download changes nothing", async () => {
  const { HIDE_RECIPIENT_PHONE_NUMBER: hide, USE_BRISTOL_STOOL_CHART_FOR_TOILET_VISITS: chart } =
    OrvaneFeatureFlag;
  const phone = await openSignedIn(sandbox);
  // The defaults differ, so [true, false] is what comes out while no choice is known.
  const flags = () => [
    orvaneFeatureFlagEnabledForAgency(phone.state, hide, true),
    orvaneFeatureFlagEnabledForAgency(phone.state, chart, false),
  ];
  const agencyId = phone.state.user.user.identity!.user.agency_id!;
  const choose = (featureFlags: Record<string, boolean | null>) =>
    sandbox.change({ agencies: { [agencyId]: { featureFlags } } });
  expect(flags()).toEqual([true, false]);

  // False is a choice and beats the default true; null is none, so the chart falls back to its
  // default false.
  await choose({ [hide]: false, [chart]: null });
  await phone.run(fetchOrvaneFeatureFlags);
  expect(flags()).toEqual([false, false]);

  await sandbox.rule({ path: '/feature-flags', status: 500 });
  await phone.run(fetchOrvaneFeatureFlags);
  expect(flags()).toEqual([false, false]);
  phone.dispatch(logout(true));
  // A logout drops the agency's answer, and the defaults count again.
  expect(flags()).toEqual([true, false]);
});
