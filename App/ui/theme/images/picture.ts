import type { ImageSource } from 'expo-image';

/**
 * A picture shipped with the app. `tint` recolours one-colour drawings such as icons.
 *
 * Tint only icons of `@mdi/svg` and `simple-icons`: Android leaves a drawing that says `currentColor`, as
 * those of `@tabler/icons` do, black.
 */
export interface Picture {
  source: ImageSource | number;
  tint?: string;
}
