/*
 * Draws the menu of one listing, found by the uuid in the route's params. Each row hands these
 * same params on, so the page it opens works on the same car.
 */
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { ListingMenu } from '../cars/ListingMenu';
import type { OwnListingParams } from '../params';
import { useOwnListing } from '../useOwnListing';

/** Leads to all that guests see of the car. Trackers are for Malaysia only. */
export default function CustomiseCarScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  const t = useT();
  const { code } = useCountry();
  // Needed for the registration number alone: without a car the header lacks it, but the rows
  // still work.
  const car = useOwnListing(params.uuid);
  // Kept apart because the row depends on the country: the code 'ID' leaves it out, any other
  // value keeps it, also an undefined one.
  const tracker = {
    label: 'customise_car_korvi_track_menu',
    onPress: () => openRoute('TrackerScreen', params),
  } as const;
  return (
    <ListingMenu
      title={t('customise_car_header')}
      registrationNo={car?.registrationNo}
      rows={[
        {
          label: 'customise_car_details_menu',
          onPress: () => openRoute('CarDetailsEditScreen', params),
        },
        {
          label: 'customise_car_description_menu',
          onPress: () => openRoute('CarDescriptionEditScreen', params),
        },
        { label: 'customise_car_photo_edit_menu', onPress: () => openRoute('CarPhotoEditScreen', params) },
        ...(code === 'ID' ? [] : [tracker]),
      ]}
    />
  );
}
