import { useT } from 'App/base/translations/Translator';
import { goBack } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CarDetailsStyles } from './CarDetailsStyles';
import { FeatureChips } from './FeatureChips';
import { shareCar } from './shareCar';

/** Over the photo of a car's page: back, share, and what else is given. */
export function CarBar({ car, children }: { car: Listing; children?: ReactNode }) {
  const t = useT();
  return (
    <View style={CarDetailsStyles.carHeaderTopContainer}>
      <Tappable reach={20} accessibilityLabel={t('back_label')} onPress={goBack}>
        <PictureView picture={Images.leftArrowWhite} />
      </Tappable>
      <View style={styles.buttons}>
        <Tappable reach={12} accessibilityLabel={t('share_label')} onPress={() => shareCar(car)}>
          <PictureView picture={Images.share} />
        </Tappable>
        {children}
      </View>
    </View>
  );
}

/** On the photo's lower edge: what the car offers, and how many photos there are. */
export function CarCaption({ car, openPhotos }: { car: Listing; openPhotos: () => void }) {
  const t = useT();
  const count = car.listingMedia.length;
  return (
    <View style={[CarDetailsStyles.carHeaderButtonContainer, styles.caption]}>
      {/* A part of the photo to the finger, and no button of its own to screen readers. */}
      <Pressable accessible={false} tabIndex={-1} onPress={openPhotos} style={styles.chips}>
        <FeatureChips car={car} />
      </Pressable>
      {/* The only photo is the one behind this. */}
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
  /** A press beside the button reaches the photo. */
  caption: { pointerEvents: 'box-none' },
  chips: { flexShrink: 1 },
});
