/** What the runtime version is made of: the native parts, not what differs from build to build. */
module.exports = {
  sourceSkips: ['ExpoConfigVersions', 'ExpoConfigExtraSection', 'PackageJsonScriptsAll', 'GitIgnore'],
  // It changes Android's main activity.
  extraSources: [{ type: 'file', filePath: 'app.config.ts', reasons: ['main activity'] }],
};
