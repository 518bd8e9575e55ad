import { absoluteAddress } from 'App/platform/address';
import { appConfig } from 'App/platform/appConfig';

/** `.env.example` says what each setting is. */
export type SettingName =
  | 'MODE'
  | 'API_URL'
  | 'API_PROMO_URL'
  | 'API_INSURANCE_URL'
  | 'API_VOSK_URL'
  | 'API_CAR_URL'
  | 'API_GEOFENCE_URL'
  | 'API_LOCATION_STREAM_URL'
  | 'API_PAYMENT_URL'
  | 'API_WALLET_URL'
  | 'WALLET_PRODUCTION_URL'
  | 'WALLET_DEVELOPMENT_URL'
  | 'WALLET_STAGING_PAYMENT_URL'
  | 'MEDIA_SERVICE_URL'
  | 'TRANSLATION_URL'
  | 'EVENT_STREAM_URL'
  | 'MAP_STYLE_URL'
  | 'CLIENT_ID'
  | 'CLIENT_SECRET'
  | 'HASH_KEY'
  | 'PAYMENT_REDIRECT_URL'
  | 'SITE_MY_URL'
  | 'SITE_ID_URL'
  | 'SITE_CHAUFFEUR_URL'
  | 'POWER_OF_ATTORNEY_URL'
  | 'INSURANCE_TERMS_URL'
  | 'INSURANCE_PURCHASE_TERMS_URL'
  | 'INSURANCE_FAQ_URL'
  | 'BACK_OFFICE_URL'
  | 'SUPPORT_MY_EMAIL'
  | 'SUPPORT_ID_EMAIL'
  | 'SUPPORT_ID_PHONE'
  | 'CONSUMER_COMPLAINTS_ID_PHONE'
  | 'APPSTORE_URL'
  | 'PLAYSTORE_URL'
  | 'GOPAY_APPSTORE_URL'
  | 'GOPAY_PLAYSTORE_URL'
  | 'SURVEY_URL'
  | 'SURVEY_TOKEN'
  | 'INSURER_PHONE'
  | 'INSURER_EMAIL'
  | 'GEOCODING_URL'
  | 'DIRECTIONS_URL'
  | 'GOOGLE_MAPS_API_KEY'
  | 'ONE_SIGNAL_APP_ID'
  | 'FRESHCHAT_MY_APP_ID'
  | 'FRESHCHAT_MY_APP_KEY'
  | 'FRESHCHAT_ID_APP_ID'
  | 'FRESHCHAT_ID_APP_KEY'
  | 'LEANPLUM'
  | 'LEANPLUM_APP_ID'
  | 'LEANPLUM_DEV_KEY'
  | 'LEANPLUM_PROD_KEY'
  | 'APPSFLYER_DEV_KEY'
  | 'APPSFLYER_IOS_APP_ID'
  | 'BRANCH_KEY'
  | 'BRANCH_LINK_DOMAINS'
  | 'APPSFLYER_LINK_DOMAINS'
  | 'FACEBOOK_APP_ID'
  | 'FACEBOOK_CLIENT_TOKEN'
  | 'FACEBOOK_PROVIDER'
  | 'FACEBOOK_GRAPH_URL';

export type Settings = Record<SettingName, string>;

const given: Settings = appConfig?.extra?.settings;

const entries = Object.entries(given).map(([name, value]) => {
  const text = value.trim();
  return [name, name.endsWith('_URL') ? absoluteAddress(text) : text];
});

/** To be read where a setting is used, not when a file is loaded: tests change the addresses to their own servers. */
export const settings: Settings = Object.fromEntries(entries);
