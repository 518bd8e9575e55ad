/*
 * Fills PhotoHeaderPage with a photo, a white back button, a caption over the photo and a long
 * body.
 */
import { BackButton } from 'App/ui/buttons/BackButton';
import { PhotoHeaderPage } from 'App/ui/pages/PhotoHeaderPage';
import { AppText } from 'App/ui/text/AppText';
import { StyleSheet, View } from 'react-native';

/**
 * The space at the end keeps the forty copies apart; without it each full stop would touch the
 * next sentence.
 */
const TEXT = 'Mobil dikembalikan dengan jumlah bahan bakar yang sama seperti saat diambil. '.repeat(40);

export const PhotoHeaderSample = () => (
  <PhotoHeaderPage
    photo="/picture/car/hatchback-D94F4F-frontLeft-house.svg"
    bar={<BackButton white />}
    caption={
      <View style={styles.padded}>
        <AppText white bold headline>
          Perodua Myvi
        </AppText>
      </View>
    }
  >
    <View style={styles.padded}>
      <AppText>{TEXT}</AppText>
    </View>
  </PhotoHeaderPage>
);

const styles = StyleSheet.create({ padded: { padding: 16 } });
