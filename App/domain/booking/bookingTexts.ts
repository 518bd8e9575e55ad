import { local } from 'App/base/time';
import type { Booking } from 'App/services/records';

type Period = Pick<Booking, 'requestStartAt' | 'requestEndAt'>;

/** "Perodua Myvi" */
export const brandAndModelOf = ({ listing: { model } }: Booking) => `${model.brand.name} ${model.name}`;

/** "Bangsar • WXY 1234" */
export const areaOf = ({
  location,
  registrationNo,
}: Pick<Booking['listing'], 'location' | 'registrationNo'>) =>
  [location.addressLine2, registrationNo].filter(Boolean).join(' • ');

const formatPeriod = ({ requestStartAt, requestEndAt }: Period, format: string) =>
  [requestStartAt, requestEndAt].map((instant) => local(instant).format(format)).join(' - ');

/** "3 Jan - 5 Jan" */
export const daysOf = (period: Period) => formatPeriod(period, 'D MMM');

/** "3 Jan - 5 Jan, 09:00 am - 06:00 pm" */
export const daysAndHoursOf = (period: Period) => `${daysOf(period)}, ${formatPeriod(period, 'hh:mm a')}`;

/** "12 - 14 Mar 2022, 06:00 pm - 09:30 am". The first day names its month and year where the last day has others. */
export function requestPeriod(period: Period): string {
  const [start, end] = [local(period.requestStartAt), local(period.requestEndAt)];
  const format = !start.isSame(end, 'year') ? 'DD MMM YYYY' : start.isSame(end, 'month') ? 'DD' : 'DD MMM';
  return `${start.format(format)} - ${end.format('DD MMM YYYY')}, ${formatPeriod(period, 'hh:mm a')}`;
}
