/*
 * Lays out the home feed: banners, collections, popular cars and the member's favourites, in that
 * order. The carousels get their data in any case, while the two car rows appear only when they
 * hold enough cars. Both rows share one list component and differ in the card that they draw, the
 * detail below the name and the origin sent along when a car is opened.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { CollectionsCarousel } from 'App/features/search/CollectionsCarousel';
import { openRoute } from 'App/navigation/openRoute';
import type { HomeFeed, Listing } from 'App/services/records';
import { formatPrice } from 'App/ui/text/formatPrice';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { HomeCarCard } from './HomeCarCard';
import { MarketingBannerCarousel } from './MarketingBannerCarousel';
import { SectionTitle } from './SectionTitle';

/** Fewer popular cars are not shown. */
const FEWEST_POPULAR = 3;
/** With more favourites, a link opens the whole list. */
const FAVOURITES_WITHOUT_LINK = 3;

/**
 * `params` is spread last, so an `id` in it would replace the car's uuid.
 */
const openCar = ({ uuid }: Listing, params: object) => openRoute('CarDetailsScreen', { id: uuid, ...params });

export function HomeFeedSections({ feed }: { feed: HomeFeed }) {
  const t = useT();
  const { marketingBanners, collections, popularCars, bookmarkCars } = feed;
  // Tests for undefined and not for a falsy value, so a price of 0 is still shown. Without a price
  // the card has no detail line.
  const priceOf = ({ pricing: { basePrice, currency } }: Listing) =>
    basePrice === undefined ? undefined : `${formatPrice(basePrice, currency)} / ${t('day_text')}`;
  // Two popular cars show no row, three do. One favourite is enough for a row, but the link to the
  // whole list needs four.
  return (
    <>
      <MarketingBannerCarousel data={marketingBanners} />
      <CollectionsCarousel data={collections} />
      {popularCars.length >= FEWEST_POPULAR && (
        <HomeCarList
          title="popular_cars_near_you"
          cars={popularCars}
          drawCar={(car) => (
            <HomeCarCard
              car={car}
              detail={car.location.addressLine2}
              onPress={() => openCar(car, { origin: 'home-popular-cars' })}
            />
          )}
        />
      )}
      {bookmarkCars.length > 0 && (
        <HomeCarList
          title="your_favorites"
          cars={bookmarkCars}
          onMore={
            bookmarkCars.length > FAVOURITES_WITHOUT_LINK ? () => openRoute('BookmarkScreen') : undefined
          }
          drawCar={(car) => (
            <HomeCarCard
              car={car}
              isFavourite
              detail={priceOf(car)}
              onPress={() => openCar(car, { isBookmark: true, origin: 'home-fav-cars' })}
            />
          )}
        />
      )}
    </>
  );
}

interface HomeCarListProps {
  title: TextKey;
  cars: readonly Listing[];
  /**
   * Left undefined when the row needs no link to a longer list.
   */
  onMore?: () => void;
  /**
   * Lets each row choose its own card. The list supplies the key from the uuid, so the cars in a
   * row need different uuids.
   */
  drawCar: (car: Listing) => ReactElement;
}

/** A titled row of cars that scrolls sideways. */
function HomeCarList({ title, cars, onMore, drawCar }: HomeCarListProps) {
  return (
    <View>
      <SectionTitle tKey={title} onMore={onMore} />
      <FlatList
        horizontal
        data={cars}
        keyExtractor={({ uuid }) => uuid}
        renderItem={({ item }) => drawCar(item)}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

/**
 * Set on the content and not on the list, so cards scroll to the screen's edge instead of being
 * cut off at the inset.
 */
const styles = StyleSheet.create({
  row: { gap: Metrics.section * 0.75, paddingHorizontal: Metrics.section },
});
