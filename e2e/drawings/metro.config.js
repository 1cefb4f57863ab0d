/**
 * Bundles this folder with the src and node_modules two levels up.
 */
const { join } = require('node:path');

const config = require('expo/metro-config').getDefaultConfig(__dirname);
config.watchFolders = ['src', 'node_modules'].map((folder) => join(__dirname, '../..', folder));
module.exports = config;
