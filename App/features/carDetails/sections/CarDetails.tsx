/*
 * Stacks the parts of a car's page that hang on one listing: mileage, plate, map, description and
 * reviews, then two menu rows. Plate and description appear only if the listing has them, while
 * the others are always rendered. The FAQ row opens its screen from here, but reporting is left to
 * the caller through `report`.
 */
import { CarDescription } from 'App/domain/car/CarDescription';
import { CarDetailsStyles } from 'App/domain/car/CarDetailsStyles';
import { CarMap } from 'App/domain/car/CarMap';
import { CarMileage } from 'App/domain/car/CarMileage';
import { CarReviews } from 'App/domain/car/CarReviews';
import { openRoute } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { Divider } from 'App/ui/lists/Divider';
import { MenuRow } from 'App/ui/lists/MenuRow';
import { Images } from 'App/ui/theme/images';
import { View } from 'react-native';
import { OddEvenPlate } from './OddEvenPlate';

interface CarDetailsProps {
  item: Listing;
  report: () => void;
}

/** What only verified members see of a car. */
export function CarDetails({ item, report }: CarDetailsProps) {
  // The description is tested with a ternary, so an empty one yields null and not a bare string
  // outside a text element.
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
