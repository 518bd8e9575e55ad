/*
 * Checks that STAGING turns the wallet's production flag off, while LIVE and LOCAL both leave it
 * on.
 */
import { settings } from 'App/base/settings';
import { buildWalletConfig } from './walletConfig';

test.each([
  ['STAGING', false],
  ['LIVE', true],
  ['LOCAL', true],
])('whether the wallet of a %s build uses the production hosts: %s', (mode, isProduction) => {
  settings.MODE = mode;
  expect(buildWalletConfig('MY', 'en', 'token').isProduction).toBe(isProduction);
});
