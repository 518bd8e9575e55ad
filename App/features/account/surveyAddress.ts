import { settings } from 'App/base/settings';
import type { User } from 'App/services/records';

/** The survey service keeps the answers together with the booking and whom to ask back. */
export function surveyAddress(refNo: string, member: User | null): string {
  const about = new URLSearchParams({
    ref_no: refNo,
    contact_first_name: member?.firstName ?? '',
    contact_last_name: member?.lastName ?? '',
    contact_email: member?.email ?? '',
    contact_phone: member?.phoneNumber ?? '',
  });
  return `${settings.SURVEY_URL}/s/${encodeURIComponent(settings.SURVEY_TOKEN)}?${about}`;
}
