const { version } = require('./package.json');
const { BRAND_COLOUR, OLDEST_IOS, PICTURES, domainsOf, phonePlugins } = require('./plugins/phones');
const purposes = require('./plugins/purposes/en.json');
const { readSettings } = require('./scripts/settings');

const APP_ID = 'app.korvi.mobile';
const settings = readSettings();
// The stores take each number once only.
const buildNumber = process.env.BUILD_NUMBER ?? '1';
const linkDomains = [
  ...domainsOf(settings.BRANCH_LINK_DOMAINS),
  ...domainsOf(settings.APPSFLYER_LINK_DOMAINS),
];

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Korvi',
  slug: 'korvi',
  scheme: 'korvi',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `${PICTURES}/icon.png`,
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
  // What iPhones show when the app asks for something. Apple wants a text for all that an installed package could ask for.
  locales: {
    en: './plugins/purposes/en.json',
    id: './plugins/purposes/id.json',
    ms: './plugins/purposes/ms.json',
  },
  ios: {
    bundleIdentifier: APP_ID,
    buildNumber,
    appleTeamId: process.env.APPLE_TEAM_ID,
    deploymentTarget: OLDEST_IOS,
    supportsTablet: false,
    usesAppleSignIn: true,
    googleServicesFile: process.env.GOOGLE_SERVICES_PLIST ?? './plugins/local/GoogleService-Info.plist',
    associatedDomains: linkDomains.map((domain) => `applinks:${domain}`),
    infoPlist: purposes.ios,
  },
  android: {
    package: APP_ID,
    versionCode: Number(buildNumber),
    googleServicesFile: process.env.GOOGLE_SERVICES_JSON ?? './plugins/local/google-services.json',
    adaptiveIcon: {
      foregroundImage: `${PICTURES}/adaptive-foreground.png`,
      monochromeImage: `${PICTURES}/adaptive-monochrome.png`,
      backgroundColor: BRAND_COLOUR,
    },
    intentFilters: [
      {
        action: 'VIEW',
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkDomains.map((host) => ({ scheme: 'https', host })),
        // Android asks the domains whether they belong to the app, and then opens it without a question.
        autoVerify: true,
      },
    ],
    // Packages ask for these; the app never uses them.
    blockedPermissions: ['RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW', 'READ_PHONE_STATE'],
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: phonePlugins(settings),
};
