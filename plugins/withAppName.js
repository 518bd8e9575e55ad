/**
 * Puts the app's registered name into the start-up code of both generated projects, by swapping
 * one exact piece of text in each.
 */
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

/** Under this name `index.ts` registers the app; generated projects ask for "main". */
const APP_NAME = 'Korvi';

/**
 * A file that already holds the new text stays unchanged; if it holds neither text, the build
 * stops.
 */
function replaceOnce(file, from, to) {
  const { contents } = file.modResults;
  if (contents.includes(to)) return file;
  if (!contents.includes(from))
    throw new Error(`No ${from} in ${file.modRequest.projectName}'s start-up code.`);
  file.modResults.contents = contents.replace(from, to);
  return file;
}

module.exports = (config) => {
  const android = withMainActivity(config, (file) =>
    replaceOnce(
      file,
      'getMainComponentName(): String = "main"',
      `getMainComponentName(): String = "${APP_NAME}"`,
    ),
  );
  return withAppDelegate(android, (file) =>
    replaceOnce(file, 'withModuleName: "main"', `withModuleName: "${APP_NAME}"`),
  );
};
