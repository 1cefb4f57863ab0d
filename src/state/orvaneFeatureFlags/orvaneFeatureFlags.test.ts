import type { SandboxControl } from '../../../e2e/SandboxControl';
import { openSignedIn, startServices } from '../../../test/signIn';
import { logout } from '../user/userActions';
import { orvaneFeatureFlagEnabledForAgency } from './orvaneFeatureFlagsSelectors';
import { fetchOrvaneFeatureFlags } from './orvaneFeatureFlagsSteps';
import { OrvaneFeatureFlag } from './orvaneFeatureFlagsTypes';

let sandbox: SandboxControl;
let close: () => Promise<void>;
beforeAll(async () => {
  ({ sandbox, close } = await startServices());
  await sandbox.reset('day');
});
afterAll(() => close());

test("the agency's choice counts, else the default; a failed download changes nothing", async () => {
  const { HIDE_RECIPIENT_PHONE_NUMBER: hide, USE_BRISTOL_STOOL_CHART_FOR_TOILET_VISITS: chart } =
    OrvaneFeatureFlag;
  const phone = await openSignedIn(sandbox);
  const flags = () => [
    orvaneFeatureFlagEnabledForAgency(phone.state, hide, true),
    orvaneFeatureFlagEnabledForAgency(phone.state, chart, false),
  ];
  const agencyId = phone.state.user.user.identity!.user.agency_id!;
  const choose = (featureFlags: Record<string, boolean | null>) =>
    sandbox.change({ agencies: { [agencyId]: { featureFlags } } });
  expect(flags()).toEqual([true, false]);

  await choose({ [hide]: false, [chart]: null });
  await phone.run(fetchOrvaneFeatureFlags);
  expect(flags()).toEqual([false, false]);

  await sandbox.rule({ path: '/feature-flags', status: 500 });
  await phone.run(fetchOrvaneFeatureFlags);
  expect(flags()).toEqual([false, false]);
  phone.dispatch(logout(true));
  expect(flags()).toEqual([true, false]);
});
