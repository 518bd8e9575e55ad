/*
 * Lists the cities of the member's country that have the most cars, each as a row that opens the
 * search for that city. The cities come from the stored settings and pass through topCities, which
 * filters, sorts and cuts them. If none are left, the whole section is missing, with its title and
 * its button.
 */
import { useT } from 'App/base/translations/Translator';
import { openRoute } from 'App/navigation/openRoute';
import { logEvent } from 'App/services/analytics';
import type { City, CountryCode } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { SectionTitle } from './SectionTitle';

const SHOWN_CITIES = 6;
/**
 * Cities carry the full name of their country, while the app passes a code. The Record type makes
 * the compiler ask for a name when a new code is added.
 */
const COUNTRY_NAMES: Record<CountryCode, City['country']> = { MY: 'Malaysia', ID: 'Indonesia' };

/** The cities of a country that have the most cars, beginning with the largest number. */
export const topCities = (cities: readonly City[] = [], country: CountryCode | undefined): City[] =>
  cities
    .filter((city) => country && city.country === COUNTRY_NAMES[country])
    .sort((a, b) => b.available_listings - a.available_listings)
    .slice(0, SHOWN_CITIES);

/** Darkens the photo, so that the white name can be read on it. */
const SHADE = ['rgba(30, 20, 64, 0)', 'rgba(30, 20, 64, 0.65)'] as const;

/**
 * The event is logged before the route opens. Only name and slug go along as the city to search,
 * not the whole record.
 */
function openCity({ name, slug }: City) {
  logEvent({ key: 'Top_Cities_open', data: { value: name } }, ['leanplum', 'firebase', 'appsflyer']);
  openRoute('ExploreScreen', { city: { name, slug } });
}

interface TopCitiesProps {
  country: CountryCode | undefined;
  onExplore: () => void;
}

export function TopCities({ country, onExplore }: TopCitiesProps) {
  // There is no list until settings have loaded. The undefined then becomes an empty array in
  // topCities, and the section appears once the store has cities.
  const known = useAppSelector(({ setting }) => setting.list?.cities);
  // Filtering makes a new array first, so the sort doesn't reorder the one in the store. An
  // unknown country lets no city through. Cities with 5, 80 and 7 cars come out as 80, 7, 5.
  const cities = topCities(known, country);
  if (cities.length === 0) return null;
  return (
    <View>
      <SectionTitle tKey="top_cities_title" />
      <View style={styles.rows}>
        {cities.map((city) => (
          <CityRow key={city.id} city={city} />
        ))}
        <Button
          small
          primaryReversed
          title="explore_more_btn"
          onPress={onExplore}
          buttonStyles={styles.more}
        />
      </View>
    </View>
  );
}

/**
 * The photo comes first and the texts after it, so the texts are painted on top. Without a photo
 * no shade is passed. An empty coverUrl counts as no photo and gives null, not a bare string among
 * the row's children.
 */
function CityRow({ city }: { city: City }) {
  const cars = useT()('cars');
  return (
    <Tappable onPress={() => openCity(city)} style={styles.city}>
      {city.coverUrl ? (
        <PictureView picture={city.coverUrl} fit="cover" width="100%" height="100%" style={styles.cover} />
      ) : null}
      <GradientView colors={city.coverUrl ? SHADE : undefined} style={styles.texts}>
        <AppText bold headline white>
          {city.name}
        </AppText>
        <AppText caption white>{`${city.available_listings} ${cars}`}</AppText>
      </GradientView>
    </Tappable>
  );
}

/**
 * The cover is taken out of the layout, so the texts fill the whole row and sit at its lower end.
 * Overflow cuts the photo to the rounded corners.
 */
const styles = StyleSheet.create({
  rows: { gap: Metrics.section * 0.75, paddingHorizontal: Metrics.section },
  city: {
    height: scale(120),
    overflow: 'hidden',
    borderRadius: scale(12),
    backgroundColor: Colors.primaryDark,
  },
  cover: { position: 'absolute' },
  texts: { flex: 1, justifyContent: 'flex-end', padding: Metrics.section },
  more: { alignSelf: 'center', paddingHorizontal: Metrics.doubleSection },
});
