import type { ExpoConfig } from 'expo/config';

export interface AppConfigPort {
  /** What `app.config.js` said when the app was built. Null if that can't be read. */
  appConfig: ExpoConfig | null;
}
