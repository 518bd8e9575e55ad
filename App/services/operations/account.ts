/*
 * Maps what a member does with their own account to requests of the core client. None of the paths
 * starts with "auth/", so all of them are sent as the member's. Reads name the shape they expect,
 * while most changes use `unread`, for which only success or failure counts.
 */
import { list } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import { Consent, type Id, PublicProfile, User, UserSetting } from '../records';

export const accountOperations = ({ core }: Clients) => ({
  getUser: () => core.get(User, 'user'),
  patchUser: (form: FormData) => core.patch(User, 'user', form),
  updatePassword: (form: { password: string; currentPassword: string }) =>
    core.put(unread, 'user/password', form),
  dodiPasswordChange: (form: { password: string }) =>
    core.put(unread, 'user/password-update-tngd-insurance', form),
  getCurrentUserProfile: () => core.get(PublicProfile, 'user/profile'),
  getUserProfile: (uuid: string) => core.get(PublicProfile, path`user/profile/${uuid}`),
  getUserSettings: () => core.get(list(UserSetting), 'user/settings'),
  // Sends one setting and expects the list of settings back, in the shape that getUserSettings
  // reads.
  updateUserSettings: (change: { key: string; value: string }) =>
    core.put(list(UserSetting), 'user/settings', change),
  userTag: (form: { tags: ('lender' | 'renter')[] }) => core.post(unread, 'user/tag', form),
  // An id that is missing or can't be encoded gives no path; the answer is then a 404 without a
  // request.
  userDeleteNotification: (id: Id) => core.delete(unread, path`user/notification/${id}`),
  getUserConsent: () => core.get(list(Consent), 'user/consents'),
  addUserConsent: (form: { types: Consent['type'][] }) => core.post(unread, 'user/consents', form),
  sendMeta: (report: { data: string }) => core.put(unread, 'meta', report),
});
