import { useCountry, WEB_LINKS } from 'App/context/country';
import { MileageSection } from './MileageSection';

const MILEAGE = {
  MY: { link: WEB_LINKS.Faq, value: { mileage: '200km', value: 'RM0.50' } },
  ID: { link: WEB_LINKS.FaqID, value: { mileage: '400km', value: 'Rp1,500' } },
};

/** How far a car may be driven in this country. */
export function CarMileage() {
  const { code = 'MY' } = useCountry();
  return <MileageSection text="car_detail_mileage_excess_usage_details" {...MILEAGE[code]} />;
}
