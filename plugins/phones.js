const path = require('node:path');

const fonts = '@expo-google-fonts';
const face = (fontFamily, file, weight, style = 'normal') => ({
  fontFamily,
  fontDefinitions: [{ path: require.resolve(`${fonts}/${file}`), weight, style }],
});

/** Each name is one face, as the app's styles ask for it; iOS takes the names out of the files. */
const faces = [
  face('Rubik-Light', 'rubik/300Light/Rubik_300Light.ttf', 300),
  face('Rubik-Regular', 'rubik/400Regular/Rubik_400Regular.ttf', 400),
  face('Rubik-Medium', 'rubik/500Medium/Rubik_500Medium.ttf', 500),
  face('QuattrocentoSans-Regular', 'quattrocento-sans/400Regular/QuattrocentoSans_400Regular.ttf', 400),
  face('QuattrocentoSans-Bold', 'quattrocento-sans/700Bold/QuattrocentoSans_700Bold.ttf', 700),
  face(
    'QuattrocentoSans-Italic',
    'quattrocento-sans/400Regular_Italic/QuattrocentoSans_400Regular_Italic.ttf',
    400,
    'italic',
  ),
];

/** Drawn by `npm run pictures`. */
const PICTURES = './App/Assets/app';
const BRAND_COLOUR = '#8552F2';

/** The oldest that Expo's own parts run on. */
const OLDEST_IOS = '16.4';

/** Several domains stand in one setting, with blanks between them. */
const domainsOf = (setting) => setting.trim().split(/\s+/);

/** Everything that the generated native projects need for the app's packages. */
const phonePlugins = (settings) => [
  path.join(__dirname, 'withProjectFixes.js'),
  [
    'expo-font',
    { android: { fonts: faces }, ios: { fonts: faces.map((one) => one.fontDefinitions[0].path) } },
  ],
  [
    'expo-build-properties',
    {
      ios: {
        // Apps built with Xcode 27 end at their start without it.
        enableSceneSupport: true,
        useFrameworks: 'static',
        forceStaticLinking: [
          // Their headers include React Native's, which is an error in a framework.
          'RNFBApp',
          'RNFBAnalytics',
          'react-native-appsflyer',
          'RNFreshchatSDK',
          // Leanplum needs this pod, but Expo empties it, because expo-image ships the same library ready-made.
          // As a framework, the emptied pod would be what the linker finds first.
          'SDWebImage',
        ],
      },
    },
  ],
  ['expo-splash-screen', { image: `${PICTURES}/splash.png`, imageWidth: 192, backgroundColor: '#FFFFFF' }],
  ['expo-location', { isAndroidForegroundServiceEnabled: false }],
  ['expo-camera', { recordAudioAndroid: false }],
  'expo-image-picker',
  'expo-secure-store',
  'expo-apple-authentication',
  'expo-tracking-transparency',
  'expo-video',
  '@maplibre/maplibre-react-native',
  'expo-localization',
  [
    'onesignal-expo-plugin',
    {
      mode: settings.MODE === 'LIVE' ? 'production' : 'development',
      iPhoneDeploymentTarget: OLDEST_IOS,
      smallIcons: [`${PICTURES}/push-small.png`],
      smallIconAccentColor: BRAND_COLOUR,
    },
  ],
  // As Swift packages, which are its default, Firebase's libraries don't go with static frameworks.
  ['@react-native-firebase/app', { ios: { disableSPM: true } }],
  [
    'react-native-fbsdk-next',
    {
      appID: settings.FACEBOOK_APP_ID,
      clientToken: settings.FACEBOOK_CLIENT_TOKEN,
      displayName: 'Korvi',
      scheme: `fb${settings.FACEBOOK_APP_ID}`,
      // Of Android only: nothing else there starts Facebook's library. iPhones start it by themselves.
      isAutoInitEnabled: true,
    },
  ],
  'react-native-appsflyer',
  [
    '@config-plugins/react-native-branch',
    { apiKey: settings.BRANCH_KEY, iosUniversalLinkDomains: domainsOf(settings.BRANCH_LINK_DOMAINS) },
  ],
];

module.exports = { BRAND_COLOUR, OLDEST_IOS, PICTURES, domainsOf, phonePlugins };
