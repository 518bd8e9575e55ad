const { getDefaultConfig } = require('expo/metro-config');
const { readSettings } = require('./scripts/settings');
const { shareBetweenScreens } = require('./scripts/webChunks');

shareBetweenScreens();

const config = getDefaultConfig(__dirname);
config.resolver.assetExts = [...new Set([...config.resolver.assetExts, 'svg', 'woff2'])];
config.resolver.sourceExts = config.resolver.sourceExts.filter((ext) => ext !== 'svg');

// Every animated view brings these two along, and with them 16 KB of list code. Long lists have `LongList`.
const ANIMATED_LISTS = /^\.\/components\/Animated(Flat|Section)List$/;
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && ANIMATED_LISTS.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// The settings become part of the code: files that were made with others must not be used again.
config.cacheVersion = JSON.stringify(readSettings());

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

module.exports = config;
