import { useT } from 'App/base/translations/Translator';
import { CollectionsCarousel } from 'App/features/search/collections/CollectionsCarousel';
import { openRoute } from 'App/navigation/openRoute';
import type { HomeFeed, Listing } from 'App/services/records';
import { formatPrice } from 'App/ui/text/formatPrice';
import { HomeCarCard } from './HomeCarCard';
import { HomeCarList } from './HomeCarList';
import { MarketingBannerCarousel } from './MarketingBannerCarousel';

const FEWEST_POPULAR = 3;
const MOST_FAVOURITES = 3;

const openCar = ({ uuid }: Listing, params: object) => openRoute('CarDetailsScreen', { id: uuid, ...params });

export function HomeFeedSections({ feed }: { feed: HomeFeed }) {
  const t = useT();
  const { marketingBanners, collections, popularCars, bookmarkCars } = feed;
  const priceOf = ({ pricing: { basePrice, currency } }: Listing) =>
    basePrice === undefined ? undefined : `${formatPrice(basePrice, currency)} / ${t('day_text')}`;
  return (
    <>
      <MarketingBannerCarousel data={marketingBanners} />
      <CollectionsCarousel data={collections} />
      {popularCars.length >= FEWEST_POPULAR && (
        <HomeCarList
          title="popular_cars_near_you"
          cars={popularCars}
          card={(car) => (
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
          onMore={bookmarkCars.length > MOST_FAVOURITES ? () => openRoute('BookmarkScreen') : undefined}
          card={(car) => (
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
