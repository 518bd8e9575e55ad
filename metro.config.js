const { getDefaultConfig } = require('expo/metro-config');
const { readSettings } = require('./scripts/settings');
const { shareBetweenScreens } = require('./scripts/webChunks');

shareBetweenScreens();

const config = getDefaultConfig(__dirname);
config.resolver.assetExts = [...new Set([...config.resolver.assetExts, 'svg', 'woff2'])];
config.resolver.sourceExts = config.resolver.sourceExts.filter((ext) => ext !== 'svg');

/** What packages bring along for the browser although it never runs there: 45 KB of the first page. */
const UNUSED_IN_BROWSERS = [
  // Lists that scroll with an animated view. Long lists have `LongList`.
  /^\.\/components\/Animated(Flat|Section)List$/,
  // The phones' own screens: for browsers the tab bar draws plain views.
  /^react-native-screens$/,
  // The search field of a header that no page shows.
  /^\.\/HeaderSearchBar(\.js)?$/,
];

const settings = readSettings();
// Plays the windows of Facebook and Apple, and lets anybody choose whom to sign in as.
if (settings.MODE === 'LIVE') UNUSED_IN_BROWSERS.push(/^\.\/playedLogin$/);

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && UNUSED_IN_BROWSERS.some((unused) => unused.test(name))
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// The settings become part of the code: files that were made with others must not be used again.
config.cacheVersion = JSON.stringify(settings);

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

module.exports = config;
