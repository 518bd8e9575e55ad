/*
 * Keeps the social accounts that can sign in, made anew with each reset: for either provider, one
 * that belongs to a member and one of somebody new. Sign-up links the new one to its member, after
 * which the same token logs in directly.
 */
import { stateOf, type World } from 'backend/base/world';
import { type Member, members } from 'backend/person/members';

interface SocialAccount {
  provider: string;
  /** The token that the app's stand-in sign-in window hands out. */
  accessToken: string;
  email?: string;
  givenName?: string;
  familyName?: string;
  member?: Member;
}

const someoneNew = { email: 'budi.santoso@example.com', givenName: 'Budi', familyName: 'Santoso' };

const accounts = stateOf((world): SocialAccount[] => {
  // The scenario's first member owns both linked accounts.
  const [member] = members(world);
  return [
    { provider: 'facebook', accessToken: 'facebook-member', member },
    { provider: 'facebook', accessToken: 'facebook-new', ...someoneNew },
    { provider: 'apple', accessToken: 'apple-member', member },
    { provider: 'apple', accessToken: 'apple-new', email: someoneNew.email },
  ];
});

export const findSocialAccount = (world: World, provider: string, accessToken: string) =>
  accounts(world).find((account) => account.provider === provider && account.accessToken === accessToken);

export function linkSocialAccount(account: SocialAccount, member: Member): void {
  // Changes the kept record itself, so pass what `findSocialAccount` returned, not a copy.
  account.member = member;
}
