/*
 * Builds the facts of a car's page from one record and the user's country. The country picks the
 * mileage link and the excess-usage figures, and the record decides whether plate, map and
 * description appear. Mileage, reviews and the two menu rows are always there. Reporting is handed
 * up to the caller, while the FAQ row navigates by itself.
 */
import { useT } from 'App/base/translations/Translator';
import type { ListingDetails } from 'App/services/records';
import { useCountry, WEB_LINKS } from 'App/shell/country';
import { openRoute } from 'App/shell/navigation/openRoute';
import { AppText } from 'App/ui/AppText';
import { Divider } from 'App/ui/Divider';
import { MenuRow } from 'App/ui/MenuRow';
import { Images } from 'App/ui/theme/images';
import { CarDetailsStyles } from '../CarDetailsStyles';
import { CarDescription } from './CarDescription';
import { CarMap } from './CarMap';
import { CarReviews } from './CarReviews';
import { MileageSection } from './MileageSection';
import { Section } from './Section';

interface CarFactsProps {
  car: ListingDetails;
  report: () => void;
}

/** What only verified members see of a car. */
export function CarFacts({ car, report }: CarFactsProps) {
  const t = useT();
  // Two cases only: Indonesia reads 400km and Rp1,500, and every other country falls to 200km and
  // RM0.50.
  const isIndonesia = useCountry().code === 'ID';
  // Each of the three may be absent, and its part is then left out whole. A plate without a number
  // still gets its section, with an empty value in the title.
  const { number_plate: plate, location, description } = car;
  return (
    <>
      <Divider />
      <MileageSection link={isIndonesia ? WEB_LINKS.FaqID : WEB_LINKS.Faq}>
        <AppText
          tKey="car_detail_mileage_excess_usage_details"
          value={isIndonesia ? { mileage: '400km', value: 'Rp1,500' } : { mileage: '200km', value: 'RM0.50' }}
        />
      </MileageSection>
      {plate && (
        <>
          <Divider />
          <Section title="car_details_odd_even_plate_title" value={{ value: plate.no ?? '' }}>
            <AppText
              tKey="car_details_odd_even_plate_details"
              value={{ value: t(plate.isEven ? 'even_number' : 'odd_number') }}
            />
          </Section>
        </>
      )}
      {location && <CarMap location={location} />}
      {description ? <CarDescription text={description} /> : null}
      <Divider />
      <CarReviews car={car} />
      <Divider />
      <MenuRow
        title="car_detail_faq_menu"
        icon={Images.rightAngleGray}
        onPress={() => openRoute('FaqScreen')}
      />
      <Divider />
      <MenuRow
        title="car_detail_report_menu"
        titleStyle={CarDetailsStyles.reportButton}
        icon={Images.warningRed}
        onPress={report}
      />
    </>
  );
}
