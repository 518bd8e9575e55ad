/*
 * Tells the analytics, attribution, push, chat and engagement services what happens to a member's
 * account. Each handler passes a list of small functions to tryEach, so that a service that throws
 * does not keep the later ones from hearing. What needs a phone is skipped for members without
 * one, and forgetMember undoes part of this when the sign-in ends.
 */
import { tryEach } from 'App/base/tryEach';
import { initFreshchatUser } from 'App/context/supportChat';
import { facebook, firebase } from 'App/platform/analytics';
import { setAttributionUser } from 'App/platform/attribution';
import { setEngagementUser } from 'App/platform/engagement';
import { deletePushTag, setPushTag } from 'App/platform/push';
import { resetChatUser } from 'App/platform/supportChat';
import { logEvent, streamEvent } from 'App/services/analytics';
import type { User } from 'App/services/records';
import type { AccountEffects } from 'App/state/tasks';
import { initLeanplumUser } from './engagement';

/**
 * Both parts are needed: '+60' and '123456789' give '+60123456789', while a missing or empty part
 * gives null, which the handlers use as the sign to skip a task.
 */
const phoneOf = ({ phoneCountryCode, phoneNumber }: User) =>
  phoneCountryCode && phoneNumber ? phoneCountryCode + phoneNumber : null;

const propertiesOf = ({ displayName, email }: User, phone: string) => ({ name: displayName, email, phone });

/** Ends the member's support chat and their pushes on this phone, so that a visitor does not see them. */
export const forgetMember = () =>
  tryEach(
    () => deletePushTag('email'),
    resetChatUser,
    () => firebase.reset(),
  );

export const accountEffects: AccountEffects = {
  registered: () =>
    tryEach(
      () => facebook.logEvent('fb_mobile_complete_registration', {}),
      () => logEvent({ key: 'signup_completed' }, ['leanplum', 'appsflyer']),
    ),

  signedIn: (user) => {
    const { uuid, email, firstName } = user;
    const phone = phoneOf(user);
    // The order is kept on purpose: the user's id is set before the login_success events are
    // logged. For a member without a phone the two phone tasks return null and send nothing.
    tryEach(
      () => firebase.setUserId(uuid),
      () => facebook.setUserId(uuid),
      () => setEngagementUser(uuid),
      () => setAttributionUser(uuid),
      () => setPushTag('email', email),
      () => phone && firebase.setUserProperties(propertiesOf(user, phone)),
      () => phone && facebook.setUserData({ firstName, lastName: user.lastName ?? '', email, phone }),
      () => logEvent({ key: 'login_success' }, ['leanplum', 'firebase', 'appsflyer']),
      () => streamEvent({ data: { type: 'login_success' } }),
    );
  },

  loginFailed: () =>
    tryEach(
      () => logEvent({ key: 'login_fail' }, ['firebase']),
      () => streamEvent({ data: { type: 'login_fail' } }),
    ),

  // Unlike signedIn, this logs no event, so loading a profile does not count as another log-in.
  // The chat and Leanplum users are set up here, and only when there is a phone.
  profileLoaded: (user) => {
    const phone = phoneOf(user);
    tryEach(
      () => firebase.setUserId(user.uuid),
      () => setPushTag('email', user.email),
      () => phone && firebase.setUserProperties(propertiesOf(user, phone)),
      () => phone && initFreshchatUser(user),
      () => phone && initLeanplumUser(user),
    );
  },
};
