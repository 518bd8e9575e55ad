/*
 * Holds the two overlays for a guest's car photo: a bar with back and share, and a caption with
 * feature chips and a photo counter. Both take the same listing, and the counter hands its photos
 * straight to the gallery route, so nothing is fetched here.
 */
import { useT } from 'App/base/translations/Translator';
import { CarDetailsStyles } from 'App/features/carDetails/CarDetailsStyles';
import { FeatureChips } from 'App/features/carDetails/FeatureChips';
import { shareCar } from 'App/features/carDetails/shareCar';
import type { Listing } from 'App/services/records';
import { goBack, openRoute } from 'App/shell/navigation/openRoute';
import { AppText } from 'App/ui/AppText';
import { PictureView } from 'App/ui/Picture';
import { Tappable } from 'App/ui/Tappable';
import { Images } from 'App/ui/theme/images';
import { View } from 'react-native';

export function GuestCarBar({ car }: { car: Listing }) {
  const t = useT();
  return (
    <View style={CarDetailsStyles.carHeaderTopContainer}>
      <Tappable reach={20} accessibilityLabel={t('back_label')} onPress={goBack}>
        <PictureView picture={Images.leftArrowWhite} />
      </Tappable>
      <Tappable reach={20} accessibilityLabel={t('share_label')} onPress={() => shareCar(car)}>
        <PictureView picture={Images.share} />
      </Tappable>
    </View>
  );
}

/**
 * With five photos the counter reads "+4", since one is already in view, while the accessibility
 * label gets the full count of 5. With none or one there is no counter. The comparison yields
 * false, not 0, which React Native would try to draw as text outside a text element.
 */
export function GuestCarCaption({ car }: { car: Listing }) {
  const t = useT();
  const { listingMedia: images } = car;
  return (
    <View style={CarDetailsStyles.carHeaderButtonContainer}>
      <FeatureChips car={car} />
      {/* The only photo is the one behind this. */}
      {images.length > 1 && (
        <Tappable
          reach={60}
          accessibilityLabel={t('all_photos_label', { value: images.length })}
          onPress={() => openRoute('GuestCarImagesScreen', { images })}
          style={CarDetailsStyles.imageCountContainer}
        >
          <AppText white bold caption>
            {`+${images.length - 1}`}
          </AppText>
        </Tappable>
      )}
    </View>
  );
}
