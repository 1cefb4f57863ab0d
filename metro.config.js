const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the compiled files, so files compiled with other settings must not be used again.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// A file runs when something of it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// For the browser, default imports too run at their first use. An import then no longer follows a variable that its file
// changes later, and a package's index runs all that it passes on: packages for phones suffer from both.
if (process.argv.includes('web')) process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';

// The browser's animation library brings the lists that it could animate. Nobody animates lists here, and they would run
// at every start.
const animatedLists = /\/AnimatedFlatList$|\/AnimatedSectionList$/;
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && animatedLists.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
