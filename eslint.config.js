const { defineConfig, globalIgnores } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier/flat');
const typedSaga = require('@jambit/eslint-plugin-typed-redux-saga');

// A package that only works on phones, or that must be reached in one way, is imported by its own file alone.
const ownFileOnly = {
  'expo-secure-store': 'src/services/secrets/secureStorage',
  'expo-sqlite': 'src/services/disk/stateStorage',
  'idb-keyval': 'src/services/disk/stateStorage',
  'expo-file-system': 'src/services/disk/files',
  'react-native-maps': 'src/ui/media/Map',
  'react-native-webview': 'src/ui/media/WebPage',
};

module.exports = defineConfig([
  globalIgnores([
    'dist/**',
    '.expo/**',
    'android/**',
    'ios/**',
    'node_modules/**',
    'playwright-report/**',
    'test-results/**',
  ]),
  expo,
  prettier,
  {
    files: ['src/**/*.ts', 'src/**/*.tsx', 'spare/*.ts', 'spare/*.tsx', 'assessments-client/*.ts'],
    rules: {
      // The event bus is the default export of the module that also names its class.
      'import/no-named-as-default': 'off',
      eqeqeq: ['error', 'smart'],
      '@typescript-eslint/no-explicit-any': 'error',
      // A table and the type of its values share a name; the compiler finds real repeats.
      '@typescript-eslint/no-redeclare': 'off',
      // A stack inside a page adds its screens to the table of route parameters.
      '@typescript-eslint/no-empty-object-type': ['warn', { allowInterfaces: 'with-single-extends' }],
      'no-console': ['error', { allow: ['warn', 'error'] }],
      'no-restricted-imports': [
        'error',
        {
          paths: [
            ...Object.entries(ownFileOnly).map(([name, file]) => ({
              name,
              message: `Import ${file} instead.`,
            })),
            { name: 'react-native', importNames: ['Text'], message: "Use the kit's ThemedText or I18nText." },
          ],
        },
      ],
    },
  },
  {
    files: ['src/**/*.ts'],
    // The wrappers around the workers name types that only the untyped library has.
    ignores: ['src/**/*.test.ts', 'src/state/watchers.ts'],
    plugins: { 'typed-saga': typedSaga },
    rules: { 'typed-saga/use-typed-effects': 'error', 'typed-saga/delegate-effects': 'error' },
  },
  // A page's code runs when it is first opened, and shows at once: no `import()` to wait for.
  { files: ['src/navigation/**'], rules: { '@typescript-eslint/no-require-imports': 'off' } },
  { files: ['src/ui/**', 'src/**/*.test.*'], rules: { 'no-restricted-imports': 'off' } },
  {
    // What the date library asks a phone for may read "null".
    files: ['src/**'],
    ignores: ['src/**/*.test.*'],
    rules: {
      'no-restricted-syntax': [
        'error',
        ...[
          "CallExpression[callee.property.name='toFormat'] Literal[value=/ccc|EEE|LLL|MMM|DD|a/]",
          'CallExpression[callee.property.name=/^toLocale(String|Parts|DateString|TimeString)$/]',
          "ImportSpecifier[imported.name='Info']",
        ].map((selector) => ({
          selector,
          message: 'Write names of days and months with src/i18n/writeDate.',
        })),
      ],
    },
  },
  {
    files: [
      'src/services/secrets/secureStores*',
      'src/services/disk/stateStorage*',
      'src/services/disk/files*',
    ],
    rules: { 'no-restricted-imports': 'off' },
  },
  {
    // Fixtures of Playwright take their values by a pattern and hand them on with `use`.
    files: ['e2e/**'],
    rules: {
      'react-hooks/rules-of-hooks': 'off',
      'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }],
      'no-restricted-syntax': [
        'error',
        {
          selector: 'CallExpression[callee.property.name=/^(fill|clear|pressSequentially)$/]',
          message: 'Nobody replaces the text of a field like that: use typeInto of e2e/Phone.ts.',
        },
      ],
    },
  },
  {
    files: ['scripts/**', 'sandbox/**', 'e2e/**', '*.js'],
    languageOptions: { globals: { process: 'readonly' } },
  },
]);
