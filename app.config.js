const { version } = require('./package.json');
const { phonePlugins } = require('./plugins/phones');
const { readSettings } = require('./scripts/settings');

const APP_ID = 'app.korvi.mobile';
const settings = readSettings();

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Korvi',
  slug: 'korvi',
  scheme: 'korvi',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  assetBundlePatterns: ['**/*'],
  extra: {
    settings,
    appId: APP_ID,
    // Given when an over-the-air update is published: installed apps read it from the update's manifest.
    update: {
      isMandatory: process.env.UPDATE_IS_MANDATORY === 'true',
      description: process.env.UPDATE_DESCRIPTION,
    },
  },
  ios: {
    bundleIdentifier: APP_ID,
    supportsTablet: false,
    usesAppleSignIn: true,
    googleServicesFile: process.env.GOOGLE_SERVICES_PLIST ?? './plugins/local/GoogleService-Info.plist',
    infoPlist: { LSApplicationQueriesSchemes: ['whatsapp', 'message', 'maps', 'comgooglemaps'] },
  },
  android: {
    package: APP_ID,
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON ?? './plugins/local/google-services.json',
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: phonePlugins(settings),
};
