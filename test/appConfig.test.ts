/**
 * Loads the app's config under different environments and checks that a build number makes each of
 * the needed settings compulsory.
 */
const needed = { GOOGLE_MAPS_KEY: 'key', GOOGLE_SERVICES_ANDROID: 'services.json', PUSH_PROJECT_ID: 'id' };
const before = { ...process.env };
afterEach(() => void (process.env = { ...before }));

function configure(settings: Record<string, string>) {
  process.env = { ...before, ...settings };
  // Without this the config would come from the module cache, still built from the environment of
  // an earlier call.
  jest.resetModules();
  return jest.requireActual('../app.config').default;
}

test('a build for the stores stops without the settings that carers would miss', () => {
  expect(configure({ ...needed, BUILD_NUMBER: '7' })).toMatchObject({ android: { versionCode: 7 } });
  for (const name of Object.keys(needed))
    expect(() => configure({ ...needed, BUILD_NUMBER: '7', [name]: '' })).toThrow(`needs ${name}`);
  expect(() => configure({})).not.toThrow();
});
