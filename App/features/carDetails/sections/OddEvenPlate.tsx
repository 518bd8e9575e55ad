import { useT } from 'App/base/translations/Translator';
import type { Listing } from 'App/services/records';
import { AppText } from 'App/ui/AppText';
import { Divider } from 'App/ui/Divider';
import { TitledSection } from './TitledSection';

/** Some cities let odd and even plates drive on different days. */
export function OddEvenPlate({ no = '', isEven }: NonNullable<Listing['number_plate']>) {
  const t = useT();
  return (
    <>
      <Divider />
      <TitledSection title="car_details_odd_even_plate_title" value={no}>
        <AppText
          tKey="car_details_odd_even_plate_details"
          value={{ value: t(isEven ? 'even_number' : 'odd_number') }}
        />
      </TitledSection>
    </>
  );
}
