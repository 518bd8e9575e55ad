// A member's phone may be set to any zone. New York has summer time, which the app's countries don't have.
process.env.TZ = 'America/New_York';
process.env.LOCAL_SETTINGS = 'true';
const { readSettings } = require('./scripts/settings');

module.exports = {
  preset: 'jest-expo/web',
  setupFiles: ['<rootDir>/scripts/phoneLimits.js', '<rootDir>/scripts/jestGlobals.js'],
  roots: ['<rootDir>/App', '<rootDir>/backend', '<rootDir>/scripts'],
  moduleNameMapper: {
    '^(App|backend|tools)/(.*)$': '<rootDir>/$1/$2',
    // Tests with a page of their own may start the local back end too: it needs the real sockets, not a browser's.
    '^ws$': require.resolve('ws', { paths: [require.resolve('engine.io')] }),
  },
  transformIgnorePatterns: [
    '/node_modules/(?!(.pnpm|(jest-)?react-native|@react-native|expo|@expo|@react-navigation|@noble|supercluster|kdbush|qr|@leanplum|content-disposition)[^/]*).*\\.[cm]?[jt]sx?$',
  ],
  // Becomes part of the code that Jest keeps: else tests would go on with the settings of an earlier run.
  globals: { settings: readSettings() },
  // Only for what hangs: on a busy machine a test may take ten times as long.
  testTimeout: 60_000,
};
