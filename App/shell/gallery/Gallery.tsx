/*
 * Puts the galleries on one scrolling page inside a small navigator of its own, which also has two
 * sample pages that need a whole screen. On opening, it signs in a test member if there is no
 * valid token. The navigator is needed by the galleries too, since the one for dialogs opens a
 * page by its screen name.
 */
import { api } from 'App/services/api';
import { TokenService } from 'App/services/token';
import { BackButton } from 'App/ui/buttons/BackButton';
import { PhotoHeaderPage } from 'App/ui/pages/PhotoHeaderPage';
import { PlaceholderScreen } from 'App/ui/pages/PlaceholderScreen';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { FlashMessage } from 'App/ui/windows/flashMessage';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonGallery } from './ButtonGallery';
import { DialogGallery } from './DialogGallery';
import { FormGallery } from './FormGallery';
import { FormsInUse } from './FormsInUse';
import { HeaderGallery } from './HeaderGallery';
import { ListGallery } from './ListGallery';
import { MapGallery } from './MapGallery';
import { PeriodGallery } from './PeriodGallery';
import { TextGallery } from './TextGallery';

/**
 * Created once, outside the components: a navigator made anew on each render would be a new
 * component type, and its screens would lose their state.
 */
const Stack = createNativeStackNavigator();

function Catalogue() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <DialogGallery />
      <HeaderGallery />
      <ButtonGallery />
      <FormsInUse />
      <FormGallery />
      <PeriodGallery />
      <MapGallery />
      <ListGallery />
      <TextGallery />
    </ScrollView>
  );
}

/**
 * Forty repeats make about 3,000 characters, enough to scroll the page under its photo.
 */
const LONG_TEXT = 'Mobil dikembalikan dengan jumlah bahan bakar yang sama seperti saat diambil. '.repeat(40);

const PhotoHeaderSample = () => (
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
      <AppText>{LONG_TEXT}</AppText>
    </View>
  </PhotoHeaderPage>
);

const MEMBER = { email: 'aina@korvi.test', password: 'Korvi123!' };

/** Only members may upload photos: signs in one whom the local back end knows. */
function useSignedInMember() {
  // Runs once after the first drawing and does not hold the page back, so an upload has to wait
  // until the login is through. A valid token is left alone: whoever is signed in already stays
  // so.
  useEffect(() => {
    TokenService.getValidToken().then((token) => {
      if (!token) void api.login(MEMBER);
    });
  }, []);
}

/** Every shared control in its variants, for development: add `?gallery` to the address. */
export function Gallery() {
  useSignedInMember();
  // The messages stand outside the navigator and after it. They are thus drawn over whichever
  // screen is open and survive a change of screen.
  return (
    <View style={styles.page}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Catalogue" component={Catalogue} />
          <Stack.Screen name="Placeholder" component={PlaceholderScreen} />
          <Stack.Screen name="PhotoHeader" component={PhotoHeaderSample} />
        </Stack.Navigator>
      </NavigationContainer>
      <FlashMessage />
    </View>
  );
}

export default Gallery;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { gap: 32, padding: 16 },
  padded: { padding: 16 },
});
