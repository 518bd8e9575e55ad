import type { User } from 'App/services/records';

/** What the app knows of a member before it has loaded their profile. */
export type ProfileUser = Pick<User, 'uuid' | 'firstName' | 'lastName' | 'picture' | 'attributions'>;

/** First and last name. Some members have no last name. */
export const fullName = (user: Partial<Pick<User, 'firstName' | 'lastName'>> | null | undefined): string =>
  [user?.firstName, user?.lastName].filter(Boolean).join(' ');
