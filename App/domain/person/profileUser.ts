import type { User } from 'App/services/records';

/** What is known of a member before their profile is there. */
export type ProfileUser = Pick<User, 'uuid' | 'firstName' | 'lastName' | 'picture' | 'attributions'>;

/** Not everybody has a last name. */
export const fullName = (user: Partial<Pick<User, 'firstName' | 'lastName'>> | null | undefined): string =>
  [user?.firstName, user?.lastName].filter(Boolean).join(' ');
