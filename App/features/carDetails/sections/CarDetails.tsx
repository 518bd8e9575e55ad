import type { Listing } from 'App/services/records';
import { useCountry, WEB_LINKS } from 'App/shell/country';
import { openRoute } from 'App/shell/navigation/openRoute';
import { Divider } from 'App/ui/Divider';
import { MenuRow } from 'App/ui/MenuRow';
import { Images } from 'App/ui/theme/images';
import { View } from 'react-native';
import { CarDetailsStyles } from '../CarDetailsStyles';
import { MileageSection } from '../MileageSection';
import { CarDescription } from './CarDescription';
import { CarMap } from './CarMap';
import { CarReviews } from './CarReviews';
import { OddEvenPlate } from './OddEvenPlate';

const MILEAGE = {
  MY: { link: WEB_LINKS.Faq, value: { mileage: '200km', value: 'RM0.50' } },
  ID: { link: WEB_LINKS.FaqID, value: { mileage: '400km', value: 'Rp1,500' } },
};

interface CarDetailsProps {
  item: Listing;
  report: () => void;
}

/** What only verified members see of a car. */
export function CarDetails({ item, report }: CarDetailsProps) {
  const { code = 'MY' } = useCountry();
  return (
    <>
      <Divider />
      <MileageSection text="car_detail_mileage_excess_usage_details" {...MILEAGE[code]} />
      {item.number_plate && <OddEvenPlate {...item.number_plate} />}
      <CarMap location={item.location} />
      {item.description ? <CarDescription text={item.description} /> : null}
      <Divider />
      <CarReviews item={item} />
      <View>
        <Divider />
        <MenuRow title="FAQ" icon={Images.arrowRight} onPress={() => openRoute('FaqScreen')} />
        <Divider />
        <MenuRow
          title="car_detail_report_menu"
          titleStyle={CarDetailsStyles.reportButton}
          icon={Images.warningRed}
          onPress={report}
        />
      </View>
    </>
  );
}
