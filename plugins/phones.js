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

const USE = {
  camera: 'Korvi uses the camera for your documents, for photos of cars and to read codes.',
  photos: 'Korvi uses the photos that you choose for your documents and for photos of cars.',
  location: 'Korvi uses your position to show cars near you and where a car is handed over.',
  tracking: 'Korvi uses this to learn which campaign brought you here.',
};

/** Everything that the generated native projects need for the app's packages. */
const phonePlugins = (settings) => [
  path.join(__dirname, 'withAppName.js'),
  [
    'expo-font',
    { android: { fonts: faces }, ios: { fonts: faces.map((one) => one.fontDefinitions[0].path) } },
  ],
  ['expo-build-properties', { ios: { useFrameworks: 'static' } }],
  ['expo-location', { locationWhenInUsePermission: USE.location, isAndroidForegroundServiceEnabled: false }],
  ['expo-camera', { cameraPermission: USE.camera, recordAudioAndroid: false }],
  ['expo-image-picker', { cameraPermission: USE.camera, photosPermission: USE.photos }],
  'expo-secure-store',
  'expo-apple-authentication',
  'expo-video',
  '@maplibre/maplibre-react-native',
  'expo-localization',
  ['onesignal-expo-plugin', { mode: settings.MODE === 'LIVE' ? 'production' : 'development' }],
  '@react-native-firebase/app',
  [
    'react-native-fbsdk-next',
    {
      appID: settings.FACEBOOK_APP_ID,
      clientToken: settings.FACEBOOK_CLIENT_TOKEN,
      displayName: 'Korvi',
      scheme: `fb${settings.FACEBOOK_APP_ID}`,
      iosUserTrackingPermission: USE.tracking,
    },
  ],
  'react-native-appsflyer',
  ['@config-plugins/react-native-branch', { apiKey: settings.BRANCH_KEY }],
];

module.exports = { phonePlugins };
