import { AppText } from 'App/ui/AppText';
import { BackButton } from 'App/ui/BackButton';
import { PhotoHeaderPage } from 'App/ui/PhotoHeaderPage';
import { StyleSheet, View } from 'react-native';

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
