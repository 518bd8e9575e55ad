import { firstTables, SHIPPED_VERSION } from 'App/base/translations/shippedTables';
import { TokenService } from 'App/services/token';
import { startLocale } from './language';

const RETRY_AFTER = 2000;

/** Visitors never load the members' part of the app, nor the other way round. */
export const guestRoot = () => import('./routes/GuestStackNavigator');
export const memberRoot = () => import('./routes/MemberRoot');

/** In a browser the texts come over the network, and without them the app could not even say what is wrong. */
async function untilLoaded<T>(load: () => Promise<T>): Promise<T> {
  try {
    return await load();
  } catch (error) {
    console.log('The texts could not be loaded:', error);
    await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER));
    return untilLoaded(load);
  }
}

async function loadTexts() {
  const locale = await startLocale();
  const translations = await untilLoaded(() => firstTables(locale));
  return { locale, translations, version: SHIPPED_VERSION };
}

/** On their way before anything is drawn, and while the app still asks for newer ones. */
export const firstTexts = loadTexts();

// A failure shows, and can be mended, when the part is opened.
TokenService.currentToken()
  .then((token) => (token ? memberRoot() : guestRoot()))
  .catch(() => undefined);
