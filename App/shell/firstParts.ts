import { loadOnce } from 'App/base/loadOnce';
import { addOtherScreens, firstTables, SHIPPED_VERSION } from 'App/base/translations/shippedTables';
import { startLocale } from 'App/context/preferredLanguage';
import { TokenService } from 'App/services/token';

/** Milliseconds. */
const RETRY_AFTER = 2000;

/** The members' and the visitors' screens are loaded apart: nobody waits for code that they don't use. */
export const guestRoot = loadOnce(() => import('./routes/GuestStackNavigator'));
export const memberRoot = loadOnce(() => import('./routes/MemberRoot'));

/** In a browser the texts come over the network, and without them the app could not even say that it is offline. */
async function retryUntilLoaded<T>(load: () => Promise<T>): Promise<T> {
  try {
    return await load();
  } catch (error) {
    console.log('The texts could not be loaded:', error);
    await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER));
    return retryUntilLoaded(load);
  }
}

const isMember = TokenService.currentToken().then(Boolean);

async function loadTexts() {
  const locale = await startLocale();
  const loading = retryUntilLoaded(() => firstTables(locale));
  // The members' first page waits for all texts: asked for only when it is drawn, they would come a moment later.
  isMember.then((is) => (is ? addOtherScreens() : undefined)).catch(() => undefined);
  const translations = await loading;
  return { locale, translations, version: SHIPPED_VERSION };
}

/** The texts of the first screen. Loaded with this file, so that they are on their way before anything is drawn. */
export const firstTexts = loadTexts();

// Begins to load the screens that will be shown first. If that fails, opening them tries again.
isMember.then((is) => (is ? memberRoot() : guestRoot())).catch(() => undefined);
