// The tests' device is in London, where the clocks change.
process.env.TZ = 'Europe/London';

const alias = { '^@/(.*)$': '<rootDir>/src/$1' };

// Plain modules, the store and its workers: quick, in Node, with the browser's twin of each platform file.
const logic = {
  displayName: 'logic',
  testMatch: ['<rootDir>/{src,sandbox,test,assessments-client,spare}/**/*.test.ts'],
  testEnvironment: 'node',
  setupFiles: ['<rootDir>/test/setupLogic.ts'],
  setupFilesAfterEnv: ['<rootDir>/test/retryInCi.ts'],
  moduleFileExtensions: ['web.tsx', 'web.ts', 'tsx', 'ts', 'web.js', 'js', 'mjs', 'json'],
  moduleNameMapper: { ...alias, '^react-native$': 'react-native-web' },
  transform: {
    '^.+\\.(t|j|mj)sx?$': [
      '@swc/jest',
      {
        jsc: {
          parser: { syntax: 'typescript', tsx: true },
          target: 'es2022',
          transform: { react: { runtime: 'automatic' } },
        },
      },
    ],
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(expo|@expo|expo-.*|otpauth|uuid|typed-redux-saga|react-native.*|@react-native.*|@react-navigation)/)',
  ],
};

// The date tests once more, as an iPhone takes dates apart.
const iphoneDates = {
  ...logic,
  displayName: 'iPhone dates',
  testMatch: [
    '<rootDir>/src/i18n/**/{administrationTimes,dates,formatInterval,i18n,medicationFrequency,writeDate}.test.ts',
    '<rootDir>/src/pages/Visits/visitTexts.test.ts',
  ],
  setupFiles: [
    ...logic.setupFiles,
    '<rootDir>/test/iphoneDates.ts',
    '<rootDir>/src/i18n/times/hoursOfTheDay.ts',
  ],
};

// The preset leaves `import()` to the bundler.
const { transform } = require('jest-expo/jest-preset');
const scripts = '\\.[jt]sx?$';
const [babelJest, babelOptions] = transform[scripts];
const plugins = ['@babel/plugin-transform-dynamic-import'];

// Components as a phone draws them.
const screens = {
  displayName: 'screens',
  preset: 'jest-expo',
  testMatch: ['<rootDir>/src/**/*.test.tsx'],
  setupFiles: ['<rootDir>/test/setupScreens.ts'],
  setupFilesAfterEnv: ['<rootDir>/test/retryInCi.ts'],
  moduleNameMapper: alias,
  transform: { ...transform, [scripts]: [babelJest, { ...babelOptions, plugins }] },
  transformIgnorePatterns: [
    '/node_modules/(?!@?(?:expo|github-slugger|marked|otpauth|react-native|react-navigation|react-redux|redux|reselect|typed-redux-saga|uuid))',
    '/node_modules/react-native-reanimated/plugin/',
    '/node_modules/@react-native/babel-preset/',
  ],
};

module.exports = { projects: [logic, iphoneDates, screens], testTimeout: 20000 };
