/*
 * Builds a sign-in for tests, deriving the refresh token and the expiry date from the access token
 * and `daysLeft`.
 */
import type { LoginResult, User } from '../records';

const DAY = 86_400_000;

export const signInOf = (accessToken: string, daysLeft = 60): LoginResult => ({
  token: {
    accessToken,
    refreshToken: `refresh-${accessToken}`,
    expiresIn: new Date(Date.now() + daysLeft * DAY).toISOString(),
  },
  user: { uuid: 'aisyah', email: 'aisyah@example.com' } as User,
});
