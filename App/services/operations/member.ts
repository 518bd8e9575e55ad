import { type Clients, path } from '../clients';
import type { Address, Consent, PublicProfile, User, UserSetting } from '../records';

export const memberOperations = ({ core }: Clients) => ({
  getUser: () => core.get<User>('user'),
  patchUser: (form: FormData) => core.patch<User>('user', form),
  getCurrentUserProfile: () => core.get<PublicProfile>('user/profile'),
  getUserProfile: (uuid: string) => core.get<PublicProfile>(path`user/profile/${uuid}`),
  getUserSettings: () => core.get<UserSetting[]>('user/settings'),
  updateUserSettings: (change: { key: string; value: string }) =>
    core.put<UserSetting[]>('user/settings', change),
  userTag: (form: { tags: ('lender' | 'renter')[] }) => core.post('user/tag', form),
  userDeleteNotification: (id: string) => core.delete(path`user/notification/${id}`),
  getAddress: () => core.get<Address[]>('user/address'),
  userAddress: (address: Partial<Address>) => core.post<Address>('user/address/', address),
  deleteUserAddress: (id: string) => core.delete(path`user/address/${id}`),
  getUserConsent: () => core.get<Consent[]>('user/consents'),
  addUserConsent: (form: { types: Consent['type'][] }) => core.post('user/consents', form),
  sendMeta: (report: { data: string }) => core.put('meta', report),
});
