/*
 * Starts the engagement service and later tells it who the member is. Any setting other than
 * 'TEST' selects the production key and mode together, so the two can't disagree.
 */
import { ageOn } from 'App/base/age';
import { settings } from 'App/base/settings';
import {
  registerForEngagementPushes,
  setEngagementAttributes,
  setEngagementUser,
  startEngagement,
} from 'App/platform/engagement';
import type { User } from 'App/services/records';

export function initLeanplum(): void {
  const isTest = settings.LEANPLUM === 'TEST';
  startEngagement({
    appId: settings.LEANPLUM_APP_ID,
    key: isTest ? settings.LEANPLUM_DEV_KEY : settings.LEANPLUM_PROD_KEY,
    mode: isTest ? 'development' : 'production',
  });
  registerForEngagementPushes();
}

export function initLeanplumUser(user: User): void {
  const { email, firstName, lastName, displayName, dob, kycStatus, status, referral, gender } = user;
  setEngagementUser(user.uuid);
  // Phone, gender and age are spread in only when they have a value, so no empty key is sent. Code
  // '+60' and number '111' give '+60111'; without a code the number goes alone.
  setEngagementAttributes({
    email,
    firstName,
    lastName,
    displayName,
    dob,
    kycStatus,
    status,
    referralCode: referral?.code,
    referralLink: referral?.link,
    ...(user.phoneNumber && { phoneNumber: `${user.phoneCountryCode ?? ''}${user.phoneNumber}` }),
    ...(gender && { gender }),
    // Some records have a time after the date, with which it can't be read.
    ...(dob && { age: ageOn(dob.slice(0, 10)) }),
  });
}
