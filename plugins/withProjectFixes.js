const { readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
  withMainApplication,
  withPlugins,
} = require('expo/config-plugins');

function replaceOnce(file, from, to) {
  const { contents } = file.modResults;
  if (contents.includes(to)) return file;
  if (!contents.includes(from)) throw new Error(`${file.modResults.path} does not hold: ${from}`);
  file.modResults.contents = contents.replace(from, () => to);
  return file;
}

/** Under this name `index.ts` registers the app; generated projects ask for "main". */
const APP_NAME = 'Korvi';

const nameAndroidApp = (config) =>
  withMainActivity(config, (file) =>
    replaceOnce(file, 'ComponentName(): String = "main"', `ComponentName(): String = "${APP_NAME}"`),
  );

const nameIosApp = (config) =>
  withAppDelegate(config, (file) =>
    replaceOnce(file, 'withModuleName: "main"', `withModuleName: "${APP_NAME}"`),
  );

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

/** AppsFlyer brings backup rules too. With any but secure storage's own, phones would back up the sign-in. */
const keepBackupRules = (config) =>
  withAndroidManifest(config, (file) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(file.modResults);
    application.$['tools:replace'] = 'android:fullBackupContent,android:dataExtractionRules';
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

/** The start-up code calls Leanplum's library, which its package keeps to itself: the same version is named here. */
function leanplumVersion() {
  const gradle = readFileSync(require.resolve('@leanplum/react-native-sdk/android/build.gradle'), 'utf8');
  return gradle.match(/LEANPLUM_SDK_VERSION = '([\d.]+)'/)[1];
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

dependencies {
    implementation("com.leanplum:leanplum-core:${leanplumVersion()}")
`,
    ),
  );

/** What the packages' own plugins leave undone or get wrong in the generated projects. */
module.exports = (config) =>
  withPlugins(config, [
    nameAndroidApp,
    nameIosApp,
    endBridgingHeader,
    keepBackupRules,
    startEngagement,
    chooseLibraries,
  ]);
