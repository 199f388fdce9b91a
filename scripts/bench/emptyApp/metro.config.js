const { join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

// Its packages are those of the app beside which it is measured.
const config = getDefaultConfig(__dirname);
config.watchFolders = [join(__dirname, '../../..')];

module.exports = config;
