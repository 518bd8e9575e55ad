/*
 * Tries out the two booking period pickers. Each button opens GuestDateTimePicker in its own mode,
 * and what is picked goes through set into one period, which is shown as text and handed back to
 * the picker. Closing removes the picker but keeps the period, as that is held here.
 */
import { local } from 'App/base/time';
import { sample } from 'App/base/translations/sample';
import { type BookingPeriod, NO_PERIOD } from 'App/domain/period/bookingPeriod';
import { CalendarRangePicker } from 'App/domain/period/CalendarRangePicker';
import { GuestDateTimePicker } from 'App/domain/period/GuestDateTimePicker';
import { Button } from 'App/ui/buttons/Button';
import { AppText } from 'App/ui/text/AppText';
import { useState } from 'react';
import { Named, Section } from './Section';

/**
 * Leaves out days 4, 7 and 8, so there is a gap of one day and one of two. Worked out once, at
 * module load.
 */
const FREE = [1, 2, 3, 5, 6, 9].map((days) => local().add(days, 'day').format('YYYY-MM-DD'));

export function PeriodGallery() {
  const [open, setOpen] = useState<'all' | 'one'>();
  const [period, setPeriod] = useState<BookingPeriod>(NO_PERIOD);
  // Builds the setter for one field. It starts from the held period, so a start and an end set in
  // the same event both survive.
  const set = (field: keyof BookingPeriod) => (value: string | null) =>
    setPeriod((held) => ({ ...held, [field]: value }));
  return (
    <Section name="Booking period">
      <Named name="GuestDateTimePicker">
        <Button small title={sample('For all cars')} onPress={() => setOpen('all')} />
        <Button small title={sample('For one car')} onPress={() => setOpen('one')} />
        <AppText>{Object.values(period).join(' ')}</AppText>
        {open && (
          <GuestDateTimePicker
            {...period}
            showDateModal
            setDateModalVisibility={() => setOpen(undefined)}
            flag={open === 'one' ? 'localSearch' : undefined}
            availableDates={FREE}
            setStartDay={set('startDate')}
            setEndDay={set('endDate')}
            setStartTime={set('startTime')}
            setEndTime={set('endTime')}
          />
        )}
      </Named>
      <Named name="CalendarRangePicker">
        <CalendarRangePicker setStartDate={() => undefined} setEndDate={() => undefined} />
      </Named>
    </Section>
  );
}
