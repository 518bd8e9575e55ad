import { t, useT } from 'App/base/translations/Translator';
import { goBack } from 'App/navigation/openRoute';
import { share } from 'App/platform/sharing';
import { ignoreQuickTap } from 'App/platform/taps';
import type { Listing } from 'App/services/records';
import { PressArea } from 'App/ui/buttons/PressArea';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CarDetailsStyles } from './CarDetailsStyles';
import { FeatureChips } from './FeatureChips';

async function shareCar({ model, url }: SharedCar): Promise<void> {
  ignoreQuickTap();
  const car = `${model.brand.name} ${model.name}`;
  const message = `${t('share_car_message', { car })} ${url ?? ''}`.trim();
  const result = await share({ url, message, title: message });
  if (result === 'copied') showFlashMessage(t('link_copied'), 'success');
}

type SharedCar = Pick<Listing, 'model' | 'url'>;

interface CarBarProps {
  /** Without it there is nothing to share: guests can't find the car yet. */
  car?: SharedCar;
  children?: ReactNode;
}

/** The buttons above the photo of a car's page: back, share, and the children. */
export function CarBar({ car, children }: CarBarProps) {
  const t = useT();
  return (
    <View style={CarDetailsStyles.carHeaderTopContainer}>
      <Tappable reach={20} accessibilityLabel={t('back_label')} onPress={goBack}>
        <PictureView picture={Images.leftArrowWhite} />
      </Tappable>
      <View style={styles.buttons}>
        {car && (
          <Tappable reach={12} accessibilityLabel={t('share_label')} onPress={() => shareCar(car)}>
            <PictureView picture={Images.share} />
          </Tappable>
        )}
        {children}
      </View>
    </View>
  );
}

interface CarCaptionProps {
  car: ComponentProps<typeof FeatureChips>['car'] & Pick<Listing, 'listingMedia'>;
  openPhotos: () => void;
}

/** On the photo's lower edge: what the car offers, and how many photos there are. */
export function CarCaption({ car, openPhotos }: CarCaptionProps) {
  const t = useT();
  const count = car.listingMedia.length;
  return (
    <View style={[CarDetailsStyles.carHeaderButtonContainer, styles.caption]}>
      {/* Opens the photos, as the photo behind the chips does. Screen readers name that photo, so not the chips, too. */}
      <PressArea onPress={openPhotos} style={styles.chips}>
        <FeatureChips car={car} />
      </PressArea>
      {/* The page already shows the first photo. */}
      {count > 1 && (
        <Tappable
          reach={12}
          accessibilityLabel={t('all_photos_label', { value: count })}
          onPress={openPhotos}
          style={CarDetailsStyles.imageCountContainer}
        >
          <AppText white bold caption>
            {`+${count - 1}`}
          </AppText>
        </Tappable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  // A press beside the chips and the button reaches the photo behind them.
  caption: { pointerEvents: 'box-none' },
  chips: { flexShrink: 1 },
});
