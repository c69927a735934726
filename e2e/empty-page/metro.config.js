const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

module.exports = { ...getDefaultConfig(__dirname), watchFolders: [resolve(__dirname, '../..')] };
