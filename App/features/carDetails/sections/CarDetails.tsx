import type { Listing } from 'App/services/records';
import { openRoute } from 'App/shell/navigation/openRoute';
import { Divider } from 'App/ui/Divider';
import { MenuRow } from 'App/ui/MenuRow';
import { Images } from 'App/ui/theme/images';
import { View } from 'react-native';
import { CarDetailsStyles } from '../CarDetailsStyles';
import { CarDescription } from './CarDescription';
import { CarMap } from './CarMap';
import { CarMileage } from './CarMileage';
import { CarReviews } from './CarReviews';
import { OddEvenPlate } from './OddEvenPlate';

interface CarDetailsProps {
  item: Listing;
  report: () => void;
}

/** What only verified members see of a car. */
export function CarDetails({ item, report }: CarDetailsProps) {
  return (
    <>
      <Divider />
      <CarMileage />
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
