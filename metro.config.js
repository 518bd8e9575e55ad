const { getDefaultConfig } = require('expo/metro-config');
const { keepChunksWhole } = require('./scripts/webChunks');

keepChunksWhole();

const config = getDefaultConfig(__dirname);
config.resolver.assetExts = [...new Set([...config.resolver.assetExts, 'svg', 'woff2', 'lottie'])];
config.resolver.sourceExts = config.resolver.sourceExts.filter((ext) => ext !== 'svg');

module.exports = config;
