// What each folder of src/ may import from the others; everything not listed is an error.
const mayImport = {
  utils: [],
  domain: ['utils'],
  i18n: ['utils', 'domain'],
  services: ['utils', 'domain', 'i18n'],
  state: ['utils', 'domain', 'i18n', 'services'],
  ui: ['utils', 'domain', 'i18n', 'services'],
  modules: ['utils', 'domain', 'i18n', 'services', 'state', 'ui'],
  pages: ['utils', 'domain', 'i18n', 'services', 'state', 'ui', 'modules'],
};
// The theme and two navigation files are open to all.
const folder = {
  utils: 'utils/',
  domain: 'domain/',
  i18n: 'i18n/',
  services: 'services/',
  state: 'state/',
  ui: 'ui/(?!theme\\.ts$)',
  modules: 'modules/',
  pages: 'pages/',
  navigation: 'navigation/(?!(?:routes|navigationService)\\.ts$)',
};
const pathOf = (names) => names.map((name) => `^src/${folder[name]}`);
const layers = Object.entries(mayImport).map(([name, allowed]) => ({
  name: `${name}-imports-only-below`,
  severity: 'error',
  from: { path: pathOf([name]) },
  to: { path: pathOf(Object.keys(folder).filter((other) => other !== name && !allowed.includes(other))) },
}));
const platform = process.env.DEPCRUISE_PLATFORM ?? 'native'; // run once with "web", once with "native"

const options = {
  doNotFollow: { path: 'node_modules' },
  tsConfig: { fileName: 'tsconfig.json' },
  enhancedResolveOptions: {
    extensions: ['.ts', '.tsx', '.js'].flatMap((end) => [`.${platform}${end}`, end]),
  },
};

// The rooms of a large folder build on each other one way.
const cyclesBetweenRooms = (folder) => ({
  forbidden: [
    {
      name: 'no-cycles-between-rooms',
      severity: 'error',
      scope: 'folder',
      from: { path: `^src/${folder}/[^/]+$` },
      to: { circular: true },
    },
  ],
  options: { ...options, includeOnly: `^src/${folder}/[^/]+/`, exclude: '\\.test\\.' },
});

// Every folder reaches every other one through the navigation service, so cycles among modules are looked for apart.
const cyclesBetweenModules = {
  forbidden: [
    {
      name: 'no-cycles-between-modules',
      severity: 'error',
      scope: 'folder',
      from: { path: '^src/modules/[^/]+$' },
      to: { circular: true },
    },
  ],
  options: { ...options, includeOnly: '^src/modules/' },
};

const imports = {
  forbidden: [
    { name: 'no-cycles', severity: 'error', from: {}, to: { circular: true } },
    ...layers,
    {
      name: 'only-the-root-imports-the-store',
      severity: 'error',
      from: { pathNot: '^(?:src/start/App\\.tsx|src/state/store\\.test\\.ts|test/.*)$' },
      to: { path: '^src/state/store\\.ts$' },
    },
    {
      // The folders of the store itself are open to every slice; a test may put slices together.
      name: 'slices-meet-at-actions-and-selectors',
      severity: 'error',
      from: { path: '^src/state/([^/]+)/', pathNot: '\\.test\\.tsx?$' },
      to: {
        path: '^src/state/(?!persistence/|middleware/)[^/]+/',
        pathNot: ['^src/state/$1/', '(?:Actions|Selectors|Types|Steps)\\.ts$'],
      },
    },
    {
      name: 'pages-do-not-import-pages',
      severity: 'error',
      from: { path: '^src/pages/([^/]+)/' },
      to: { path: '^src/pages/', pathNot: '^src/pages/$1/' },
    },
    {
      name: 'module-internals-stay-inside',
      severity: 'error',
      from: { path: '^src/(?:modules/)?([^/]+)/' },
      to: { path: '^src/modules/[^/]+/internal/', pathNot: '^src/modules/$1/' },
    },
  ],
  options,
};

const scope = process.env.DEPCRUISE_SCOPE;
module.exports = scope === 'modules' ? cyclesBetweenModules : scope ? cyclesBetweenRooms(scope) : imports;
