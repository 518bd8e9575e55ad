/*
 * Reads and changes the member's own account through `core`: profile, settings, addresses,
 * consents and notifications. Lists are read with `list`, and calls given `unread` return no typed
 * content.
 */
import { list } from 'App/base/shape';
import { unread } from '../answer';
import { type Clients, path } from '../clients';
import { Address, Consent, type Id, type Place, PublicProfile, User, UserSetting } from '../records';

export const memberOperations = ({ core }: Clients) => ({
  getUser: () => core.get(User, 'user'),
  // Takes form data, not an object, so a file can go along with the text fields.
  patchUser: (form: FormData) => core.patch(User, 'user', form),
  getCurrentUserProfile: () => core.get(PublicProfile, 'user/profile'),
  getUserProfile: (uuid: string) => core.get(PublicProfile, path`user/profile/${uuid}`),
  getUserSettings: () => core.get(list(UserSetting), 'user/settings'),
  // Sends one setting but reads a list, in the same shape as `getUserSettings`.
  updateUserSettings: (change: { key: string; value: string }) =>
    core.put(list(UserSetting), 'user/settings', change),
  userTag: (form: { tags: ('lender' | 'renter')[] }) => core.post(unread, 'user/tag', form),
  userDeleteNotification: (id: Id) => core.delete(unread, path`user/notification/${id}`),
  getAddress: () => core.get(list(Address), 'user/address'),
  userAddress: (place: Place) => core.post(Address, 'user/address/', place),
  deleteUserAddress: (id: Id) => core.delete(unread, path`user/address/${id}`),
  getUserConsent: () => core.get(list(Consent), 'user/consents'),
  // Takes several consents in one call; their names are bound to the `type` of `Consent`.
  addUserConsent: (form: { types: Consent['type'][] }) => core.post(unread, 'user/consents', form),
  sendMeta: (report: { data: string }) => core.put(unread, 'meta', report),
});
