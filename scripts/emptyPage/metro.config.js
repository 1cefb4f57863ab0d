/**
 * Expo's default bundler settings, with the repository's own node_modules as watched folder.
 */
const config = require('expo/metro-config').getDefaultConfig(__dirname);
config.watchFolders = [require('path').join(__dirname, '../../node_modules')];
module.exports = config;
