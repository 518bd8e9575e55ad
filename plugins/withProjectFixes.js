const { cpSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withDangerousMod,
  withMainApplication,
  withPlugins,
  withStringsXml,
} = require('expo/config-plugins');

function replaceOnce(file, from, to) {
  const { contents } = file.modResults;
  if (contents.includes(to)) return file;
  if (!contents.includes(from)) throw new Error(`${file.modResults.path} does not hold: ${from}`);
  file.modResults.contents = contents.replace(from, () => to);
  return file;
}

const FIREBASE_FILES = { android: 'GOOGLE_SERVICES_JSON', ios: 'GOOGLE_SERVICES_PLIST' };

/** Otherwise an app for the stores would come with the local placeholders, and nobody would notice before its release. */
const askForFirebaseFiles = (config, platform) =>
  withDangerousMod(config, [
    platform,
    (file) => {
      const missing = Object.values(FIREBASE_FILES).filter((name) => !process.env[name]);
      if (config.extra.settings.MODE === 'LIVE' && missing.includes(FIREBASE_FILES[platform]))
        throw new Error(`A LIVE build needs these settings in .env: ${missing.join(', ')}`);
      return file;
    },
  ]);

/**
 * Branch's plugin ends this file with a comment and no line break. AppsFlyer's, which adds an import at the end, would
 * add it to the comment. For this step to run between the two, this file has to stand before Branch's plugin in the
 * list: the step that was added last runs first.
 */
const endBridgingHeader = (config) =>
  withDangerousMod(config, [
    'ios',
    (file) => {
      const { platformProjectRoot, projectName } = file.modRequest;
      const header = path.join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`);
      writeFileSync(header, `${readFileSync(header, 'utf8').trimEnd()}\n`);
      return file;
    },
  ]);

const addAndroidFiles = (config) =>
  withDangerousMod(config, [
    'android',
    (file) => {
      const main = path.join(file.modRequest.platformProjectRoot, 'app/src/main');
      cpSync(path.join(__dirname, 'androidFiles'), main, { recursive: true });
      return file;
    },
  ]);

/** Secure storage and AppsFlyer each bring backup rules, and Android takes one file only: ours says what both say. */
const chooseBackupRules = (config) =>
  withAndroidManifest(config, (file) => {
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults).$, {
      'android:fullBackupContent': '@xml/backup_rules',
      'android:dataExtractionRules': '@xml/data_extraction_rules',
      'tools:replace': 'android:fullBackupContent,android:dataExtractionRules',
    });
    return file;
  });

/** Phones with a dark mode, Xiaomi's above all, would give the light pages dark colours of their own making. */
const refuseDarkMode = (config) =>
  withAndroidStyles(config, (file) => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    const value = { add: true, parent, name: 'android:forceDarkAllowed', value: 'false' };
    file.modResults = AndroidConfig.Styles.assignStylesValue(file.modResults, value);
    return file;
  });

const CHAT_SERVICE = {
  $: { 'android:name': 'app.korvi.mobile.ChatPushService', 'android:exported': 'false' },
  'intent-filter': [{ action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }] }],
};

const addToManifest = (config, kind, entry) =>
  withAndroidManifest(config, (file) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    const others = (application[kind] ?? []).filter(({ $ }) => $['android:name'] !== entry.$['android:name']);
    application[kind] = [...others, entry];
    return file;
  });

/** Firebase hands pushes to one service of the app. OneSignal needs none: it has a broadcast receiver. */
const receiveChatPushes = (config) => addToManifest(config, 'service', CHAT_SERVICE);

const CHAT_PHOTOS = 'app.korvi.mobile.chatphotos';

const CHAT_PHOTO_PROVIDER = {
  $: {
    'android:name': 'androidx.core.content.FileProvider',
    'android:authorities': CHAT_PHOTOS,
    'android:exported': 'false',
    'android:grantUriPermissions': 'true',
  },
  'meta-data': [
    {
      $: {
        'android:name': 'android.support.FILE_PROVIDER_PATHS',
        // Freshchat's library brings this file.
        'android:resource': '@xml/freshchat_file_provider_paths',
      },
    },
  ],
};

/** The camera app writes its photo through this provider. Freshchat reads the provider's name from the text. */
const takeChatPhotos = (config) =>
  withStringsXml(addToManifest(config, 'provider', CHAT_PHOTO_PROVIDER), (file) => {
    const name = { $: { name: 'freshchat_file_provider_authority', translatable: 'false' }, _: CHAT_PHOTOS };
    file.modResults = AndroidConfig.Strings.setStringItem([name], file.modResults);
    return file;
  });

/** Without these calls Leanplum sends nothing. Its own plugin knows only start-up code in Java, and this is Kotlin. */
const startEngagement = (config) =>
  withMainApplication(config, (file) =>
    replaceOnce(
      file,
      'super.onCreate()\n',
      `super.onCreate()
    com.leanplum.Leanplum.setApplicationContext(this)
    com.leanplum.LeanplumActivityHelper.enableLifecycleCallbacks(this)
`,
    ),
  );

const findVersion = (file, pattern) => readFileSync(require.resolve(file), 'utf8').match(pattern)[1];

/** Our own native code calls libraries that their packages keep to themselves: the same versions are named here. */
function listLibraries() {
  const leanplum = findVersion(
    '@leanplum/react-native-sdk/android/build.gradle',
    /LEANPLUM_SDK_VERSION = '([\d.]+)'/,
  );
  const freshchat = findVersion(
    'react-native-freshchat-sdk/android/build.gradle',
    /freshchat-android:([\d.]+)/,
  );
  const { firebase } = require('@react-native-firebase/app/package.json').sdkVersions.android;
  return `
    implementation("com.leanplum:leanplum-core:${leanplum}")
    implementation("com.github.freshworks:freshchat-android:${freshchat}")
    implementation(platform("com.google.firebase:firebase-bom:${firebase}"))
    implementation("com.google.firebase:firebase-messaging")`;
}

const chooseLibraries = (config) =>
  withAppBuildGradle(config, (file) =>
    replaceOnce(
      file,
      '\ndependencies {\n',
      `
configurations.configureEach {
    // Freshchat's package brings it. It is of 2017, and some of its classes exist in today's libraries as well.
    exclude group: 'com.google.android.gms', module: 'play-services-gcm'
}

dependencies {${listLibraries()}
`,
    ),
  );

/** What the packages' own plugins leave undone or get wrong in the generated projects. */
module.exports = (config) =>
  withPlugins(config, [
    endBridgingHeader,
    addAndroidFiles,
    chooseBackupRules,
    refuseDarkMode,
    receiveChatPushes,
    takeChatPhotos,
    startEngagement,
    chooseLibraries,
    [askForFirebaseFiles, 'android'],
    [askForFirebaseFiles, 'ios'],
  ]);
