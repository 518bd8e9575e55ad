/*
 * Tells the plate's number in the title and, in the text below, whether it counts as odd or even.
 */
import { useT } from 'App/base/translations/Translator';
import type { Listing } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { TitledSection } from 'App/ui/lists/TitledSection';
import { AppText } from 'App/ui/text/AppText';

/** Some cities let odd and even plates drive on different days. */
export function OddEvenPlate({ no = '', isEven }: NonNullable<Listing['number_plate']>) {
  // The word is translated first and then set into the translated sentence. A missing `isEven`
  // reads as odd.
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
