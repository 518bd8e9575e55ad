import type { User } from 'App/services/records';

/** What else happens on these occasions. The shell passes it in, so that no slice knows analytics, push or chat. */
export interface AccountEffects {
  registered(): void;
  signedIn(user: User): void;
  loginFailed(): void;
  profileLoaded(user: User): void;
}
