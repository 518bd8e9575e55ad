/*
 * Lists the cities of the current country with their pictures and numbers of cars, and hands a
 * pressed city to `onChoose`. The cities come from the settings in the store and are filtered
 * during rendering by the country's name from the context.
 */
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import type { City } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/** "57 cars"; from 200 on rounded, such as "1200+". */
export const carCount = (count: number, word: string) =>
  count < 200 ? `${count} ${word}` : `${Math.floor(count / 100) * 100}+`;

/** The cities of the app's country. */
export function CityList({ onChoose }: { onChoose: (city: City) => void }) {
  // Also supplies the word for `carCount`, which drops it from 200 on: 1250 gives floor(12.5) *
  // 100, hence "1200+".
  const t = useT();
  // Compared exactly with `city.country`, so both must be spelled alike for a city to appear.
  const { name: country } = useCountry();
  // Without a list in the settings only the title is shown. The fallback stands outside the
  // selector, which thus doesn't return a new array on each run.
  const cities = useAppSelector(({ setting }) => setting.list?.cities) ?? [];
  return (
    <View>
      <AppText tKey="explore_city" accessibilityRole="header" caption bold uppercase style={styles.title} />
      {cities
        .filter((city) => city.country === country)
        .map((city) => (
          <Tappable key={city.slug} onPress={() => onChoose(city)} style={styles.city}>
            {city.imageUrl ? (
              <PictureView picture={city.imageUrl} size={48} fit="cover" style={styles.picture} />
            ) : null}
            <View style={styles.texts}>
              <AppText bold dark>
                {city.name}
              </AppText>
              <AppText caption lighter>
                {carCount(city.available_listings, t('cars'))}
              </AppText>
            </View>
            <PictureView picture={Images.rightAngleGray} />
          </Tappable>
        ))}
    </View>
  );
}

/**
 * The minimum height of 64 leaves 8 above and below a picture of 48, and keeps rows without a
 * picture from shrinking.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: Metrics.section, paddingVertical: Metrics.halfSection },
  city: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: Metrics.section,
  },
  picture: { borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
});
