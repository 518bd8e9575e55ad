/*
 * Passes on the configuration Expo holds, null included.
 */
import Constants from 'expo-constants';
import type { AppConfigPort } from './types';

const port: AppConfigPort = { appConfig: Constants.expoConfig };

export const { appConfig } = port;
