import { local } from 'App/base/time';
import type { Booking } from 'App/services/records';

type Period = Pick<Booking, 'requestStartAt' | 'requestEndAt'>;

export const carNameOf = ({ listing: { model } }: Booking) => `${model.brand.name} ${model.name}`;

/** "Bangsar • WXY 1234" */
export const areaOf = ({
  location,
  registrationNo,
}: Pick<Booking['listing'], 'location' | 'registrationNo'>) =>
  [location.addressLine2, registrationNo].filter(Boolean).join(' • ');

/** "3 Jan - 5 Jan" */
export const daysOf = ({ requestStartAt, requestEndAt }: Period) =>
  [requestStartAt, requestEndAt].map((instant) => local(instant).format('D MMM')).join(' - ');

/** "3 Jan - 5 Jan, 09:00 am - 06:00 pm" */
export const daysAndHoursOf = (period: Period) =>
  `${daysOf(period)}, ${[period.requestStartAt, period.requestEndAt]
    .map((instant) => local(instant).format('hh:mm a'))
    .join(' - ')}`;
