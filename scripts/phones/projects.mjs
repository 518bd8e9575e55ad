/*
 * Generates the native iOS and Android projects in a temporary copy of the app and tests the files
 * that come out against a table of patterns. Each row holds a path, a pattern and the harm that
 * follows when the pattern is not found. The copy gets the app's own files, a link to the
 * installed packages, and then the projects from Expo's prebuild. All rows are tested before
 * anything is said, so one run names every failed row. Without a failure the check ends silently.
 */
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { root, stop } from '../setup.mjs';
import { expo } from './expo.mjs';

/**
 * Compared with the names directly in the root only: a folder called `ios` or `dist` deeper down
 * is still copied. Old `android` and `ios` folders stay out so that what is tested comes from the
 * prebuild, and `node_modules` is linked instead of copied.
 */
const LEFT_OUT = new Set(['node_modules', 'dist', '.git', '.expo', 'android', 'ios', 'test-results']);

/**
 * Starts the paths of most Android rows. Like all paths in the table, it is relative to the root
 * of the copy.
 */
const ANDROID = 'android/app/src/main';

/**
 * What a person with the phone makers' tools would otherwise find out much later: a file of the generated projects, what
 * it holds if all is well, and what goes wrong if it doesn't.
 */
const EXPECTED = [
  [
    'ios/Podfile',
    /^\$RNFirebaseDisableSPM = true$/m,
    '"pod install" refuses: Firebase as Swift packages does not go with static frameworks.',
  ],
  [
    'ios/Podfile.properties.json',
    /"ios.forceStaticLinking": ".*react-native-appsflyer.*RNFreshchatSDK/,
    'AppsFlyer and Freshchat do not compile: as frameworks they may not use the headers of React Native.',
  ],
  [
    'ios/Podfile.properties.json',
    /"ios.forceStaticLinking": ".*\\"SDWebImage\\"/,
    'Linking ends with "Undefined symbols: SDImageCache": the engagement service finds an emptied library.',
  ],
  [
    'ios/Korvi/Korvi-Bridging-Header.h',
    /^#import <RNAppsFlyer.h>$/m,
    'AppDelegate.swift does not compile: the import of AppsFlyer is missing or part of a comment.',
  ],
  [
    'ios/Korvi/Info.plist',
    /^(?!.*UsageDescription<\/key>\s*<string>(?!Korvi ))/s,
    "iPhones ask in the words of a package's maker: write a text of our own into plugins/purposes.",
  ],
  [
    'ios/Korvi/Info.plist',
    /EXExpoAppSceneDelegate/,
    'Built with Xcode 27, the app ends before it has drawn anything: it has to open its window by scenes.',
  ],
  ['ios/Korvi/Supporting/id.lproj/InfoPlist.strings', /./, 'iPhones ask in English in Indonesia.'],
  ['ios/Korvi/Supporting/ms.lproj/InfoPlist.strings', /./, 'iPhones ask in English in Malaysia.'],
  ['ios/Korvi/Korvi.entitlements', /<string>applinks:./, 'Links open the browser in place of the app.'],
  [
    'ios/Korvi/GoogleService-Info.plist',
    /<key>API_KEY<\/key>\s*<string>A[\w-]{38}</,
    'The app dies at its start: keys of Firebase have 39 signs and begin with an A.',
  ],
  [
    'android/app/google-services.json',
    /"current_key": "A[\w-]{38}"/,
    'The app dies at its start: keys of Firebase have 39 signs and begin with an A.',
  ],
  [
    `${ANDROID}/AndroidManifest.xml`,
    /"@xml\/backup_rules" android:dataExtractionRules="@xml\/data_extraction_rules" tools:replace="android:fullBackupContent,android:dataExtractionRules"/,
    'The manifests can not be merged: secure storage and AppsFlyer both set backup rules. Ours have to win.',
  ],
  [
    `${ANDROID}/res/xml/data_extraction_rules.xml`,
    /./,
    'Android does not find the backup rules: the files of plugins/androidFiles are missing.',
  ],
  [
    `${ANDROID}/AndroidManifest.xml`,
    /"app\.korvi\.mobile\.ChatPushService".*MESSAGING_EVENT/s,
    "Support's answers never show as pushes.",
  ],
  [
    `${ANDROID}/AndroidManifest.xml`,
    /"androidx\.core\.content\.FileProvider" android:authorities="app\.korvi\.mobile\.chatphotos".*"@xml\/freshchat_file_provider_paths"/s,
    'Nobody can take a photo in the support chat: the camera has nowhere to write.',
  ],
  [
    `${ANDROID}/res/values/strings.xml`,
    /"freshchat_file_provider_authority"[^>]*>app\.korvi\.mobile\.chatphotos</,
    'Nobody can take a photo in the support chat: the chat does not know where the camera may write.',
  ],
  [
    `${ANDROID}/res/values/styles.xml`,
    /"android:forceDarkAllowed">false</,
    'In dark mode, phones of Xiaomi and others give the app colours of their own making.',
  ],
  [`${ANDROID}/AndroidManifest.xml`, /autoVerify="true"/, 'Links open the browser in place of the app.'],
  ...['RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW', 'READ_PHONE_STATE'].map((permission) => [
    `${ANDROID}/AndroidManifest.xml`,
    new RegExp(`${permission}" tools:node="remove"`),
    `The app asks for ${permission}, which it never uses.`,
  ]),
  [
    `${ANDROID}/java/app/korvi/mobile/MainApplication.kt`,
    /^ +com\.leanplum\.Leanplum\.setApplicationContext\(this\)$/m,
    'The engagement service gets nothing.',
  ],
  [
    'android/app/build.gradle',
    /leanplum-core:\d.*freshchat-android:\d.*firebase-bom:\d/s,
    'Our own native code does not compile: it calls the engagement service, the support chat and Firebase.',
  ],
  [
    'android/app/build.gradle',
    /exclude group: 'com.google.android.gms', module: 'play-services-gcm'/,
    'Classes exist twice: the support chat brings a Google library of 2017.',
  ],
];

/** Generates the native projects in a copy, so that the working folder keeps none, and reads what came out. */
export function checkProjects() {
  // `mkdtempSync` adds random signs to the prefix, so two checks at the same time don't share a
  // folder.
  const copy = mkdtempSync(path.join(tmpdir(), 'korvi-phones-'));
  // Registered before the copying starts, so that the folder also goes when a later step throws or
  // ends the process. It has to be the synchronous `rmSync`, because Node waits for nothing more
  // once `exit` is reached. Of `node_modules` only the link is removed, not the packages behind
  // it.
  process.once('exit', () => rmSync(copy, { recursive: true, force: true }));
  for (const entry of readdirSync(root)) {
    if (!LEFT_OUT.has(entry)) cpSync(path.join(root, entry), path.join(copy, entry), { recursive: true });
  }
  // Has to be there before the prebuild, which loads Expo and the config plugins from it. It is a
  // link, not a copy: whatever writes into it changes the packages of the working folder.
  symlinkSync(path.join(root, 'node_modules'), path.join(copy, 'node_modules'));
  // `--no-install` keeps the prebuild from installing packages or pods, so only the generated text
  // files can be tested, not whether they build. `--clean` makes it generate the native folders
  // from nothing.
  expo(copy, 'prebuild', '--no-install', '--clean');
  // A file that was not generated reads as empty text instead of throwing, so it turns up as a
  // failed row with its own explanation. That is why `/./` is enough to ask that a file exists and
  // holds something. A pattern that only forbids, such as the one about `UsageDescription`, passes
  // on empty text; the scene row for the same `Info.plist` fails then.
  const read = (file) => {
    const full = path.join(copy, file);
    return existsSync(full) ? readFileSync(full, 'utf8') : '';
  };
  // Patterns see the whole file as one text, so they need the `m` flag for `^` and `$` to mean a
  // line, and the `s` flag for `.*` to reach across lines. Where `.*` joins two parts, their order
  // counts: `build.gradle` has to name `leanplum-core` before `freshchat-android`, and that before
  // `firebase-bom`.
  const wrong = EXPECTED.filter(([file, content]) => !content.test(read(file)));
  if (wrong.length === 0) return;
  // One line for each failed row, so a file with two failures is named twice. If
  // `autoVerify="true"` is missing, for example, the line holds the path of `AndroidManifest.xml`
  // and then "Links open the browser in place of the app."
  stop(
    `The generated projects are wrong:\n${wrong.map(([file, , result]) => `  ${file}: ${result}`).join('\n')}`,
  );
}
