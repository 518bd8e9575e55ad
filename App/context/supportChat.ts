import { settings } from 'App/base/settings';
import { hasSupport, setChatUser, showConversations, startChat } from 'App/platform/supportChat';
import { lastCountry } from 'App/services/lastCountry';
import type { CountryCode, User } from 'App/services/records';
import { writeToSupport } from './supportMail';

export function initFreshchat(country: CountryCode | undefined): void {
  if (!country) {
    console.log('countryCode not found in freshchat init');
    return;
  }
  startChat(
    country === 'MY'
      ? { appId: settings.FRESHCHAT_MY_APP_ID, appKey: settings.FRESHCHAT_MY_APP_KEY }
      : { appId: settings.FRESHCHAT_ID_APP_ID, appKey: settings.FRESHCHAT_ID_APP_KEY },
  );
}

const FIELDS = ['email', 'firstName', 'lastName', 'phoneCountryCode', 'phone'] as const;

/** A member's record, or what a sign-up form knows of somebody so far. */
export type ChatPerson = Partial<Record<(typeof FIELDS)[number] | 'phoneNumber', string | null>>;

function tellWhoAsks(person: ChatPerson): void {
  const known = { ...person, phone: person.phone || person.phoneNumber };
  setChatUser(Object.fromEntries(FIELDS.flatMap((field) => (known[field] ? [[field, known[field]]] : []))));
}

export const initFreshchatUser = (user: User): void => tellWhoAsks(user);

/** Opens the conversations with support or, where nobody answers there, a new mail. */
export async function openConversations(): Promise<void> {
  if (hasSupport) return showConversations();
  await writeToSupport((await lastCountry()) ?? undefined);
}

export function initSupportChat(person?: ChatPerson): void {
  if (person) tellWhoAsks(person);
  void openConversations();
}
