/*
 * Signs people in through the Facebook and Apple libraries and reduces their answers to the port's
 * own types. The two report trouble differently: Facebook's log-in always resolves, with failures
 * as a `kind`, whereas Apple's resolves to null on cancelling and rejects on other errors. The
 * Facebook profile is a separate request, made with the token from the log-in.
 */
import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';
import { AccessToken, GraphRequest, GraphRequestManager, LoginManager } from 'react-native-fbsdk-next';
import type { AppleCredential, FacebookLogin, FacebookProfile, SocialLoginPort } from './types';

const PROFILE_FIELDS = 'email, first_name, last_name, gender, birthday';

async function logIntoFacebook(permissions: string[]): Promise<FacebookLogin> {
  try {
    const { isCancelled, grantedPermissions = [] } = await LoginManager.logInWithPermissions(permissions);
    if (isCancelled) return { kind: 'cancelled' };
    // The log-in result holds only permissions; the token has to be fetched afterwards and can be
    // null.
    const token = await AccessToken.getCurrentAccessToken();
    if (!token) return { kind: 'error', message: 'The sign-in gave no access token.' };
    return { kind: 'granted', accessToken: token.accessToken, permissions: grantedPermissions };
  } catch (error) {
    return { kind: 'error', message: String(error) };
  }
}

/**
 * Wraps the library's callback in a promise, which rejects with the error the service gives.
 */
function readProfile(accessToken: string): Promise<FacebookProfile> {
  return new Promise((resolve, reject) => {
    const parameters = { fields: { string: PROFILE_FIELDS } };
    const request = new GraphRequest('/me', { accessToken, parameters }, (error, result) =>
      error ? reject(error) : resolve(result as unknown as FacebookProfile),
    );
    new GraphRequestManager().addRequest(request).start();
  });
}

async function logIntoApple(): Promise<AppleCredential | null> {
  const { FULL_NAME, EMAIL } = AppleAuthenticationScope;
  try {
    const { user, identityToken, email, fullName } = await signInAsync({
      requestedScopes: [FULL_NAME, EMAIL],
    });
    // From the second sign-in on, the name is an object without values.
    const isNamed = fullName?.givenName || fullName?.familyName;
    // Turns the empty name object into null, so callers need only one check. One of the two names
    // is enough to keep it.
    return { user, identityToken, email, fullName: isNamed ? fullName : null };
  } catch (error) {
    // Only this code means that the person closed the dialog; everything else must reach the
    // caller as a failure.
    if (error instanceof Error && 'code' in error && error.code === 'ERR_REQUEST_CANCELED') return null;
    throw error;
  }
}

const port: SocialLoginPort = {
  hasSocialLogin: true,
  facebookLogIn: logIntoFacebook,
  facebookLogOut: () => LoginManager.logOut(),
  facebookProfile: readProfile,
  appleLogIn: logIntoApple,
};

export const { hasSocialLogin, facebookLogIn, facebookLogOut, facebookProfile, appleLogIn } = port;
