/*
 * Draws a long list of cars that loads further pages as the reader nears its end. Each row is a
 * CarCard, and at places picked by extraRow a carousel of collections or a card about sharing a
 * car stands above it. The caller owns the cars and the page numbers; this component merely
 * decides when to ask for more.
 */
import type { TextKey } from 'App/base/translations/en';
import type { VisitOrigin } from 'App/domain/car/visit';
import type { BookingPeriod } from 'App/domain/period/bookingPeriod';
import { openRoute } from 'App/navigation/openRoute';
import { LongList } from 'App/platform/longList';
import type { Listing } from 'App/services/records';
import { ActionCard } from 'App/ui/buttons/ActionCard';
import { ListEnd } from 'App/ui/lists/ListEnd';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CollectionsCarousel } from '../CollectionsCarousel';
import { CarCard } from './CarCard';
import { type ExtraRowsOf, extraRow } from './extraRow';

interface CarListProps extends ExtraRowsOf, Partial<BookingPeriod> {
  list: readonly Listing[] | null | undefined;
  /** Stands above the first car and replaces the title. */
  header?: () => ReactElement;
  title?: TextKey;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** A page is being loaded. */
  fetching?: boolean | null;
  /** The last request for a page has failed: the end of the list offers to try again. */
  isFailed?: boolean;
  currentPage?: number;
  lastPage?: number;
  /** Loads the next page. */
  setPage?: () => void;
  /** Loads the page that has failed. */
  onRetry?: () => void;
  /** Slug of the city whose cars the collections show. */
  city?: string;
  /**
   * Left undefined, it becomes "home" through the default in CarCard.
   */
  origin?: VisitOrigin;
}

/**
 * One shared array, so a missing list has the same identity on every render.
 */
const NO_CARS: readonly Listing[] = [];

/** Not the uuid alone: if a car was added between two requests, the next page repeats one of the cars. */
const keyOf = ({ uuid }: Listing, place: number) => `${place}${uuid}`;

export function CarList(props: CarListProps) {
  // Without page numbers both are 0, and 0 < 0 is false, so a list without pages does not ask for
  // more.
  const { header, fetching, currentPage = 0, lastPage = 0, setPage } = props;
  const list = props.list ?? NO_CARS;
  // Picked out by name because CarCard puts its leftover props into the route; passing all props
  // on would send the list and callbacks along.
  const { startDate, endDate, startTime, endTime, origin } = props;
  // Page 1 of 3 has more, page 3 of 3 has not. An empty list counts as complete whatever the page
  // numbers say.
  const hasMore = list.length > 0 && currentPage < lastPage;

  // The extra row belongs to the car at this place and comes before it, so it takes no place of
  // its own and the numbering of the cars stays intact.
  const drawCar = (car: Listing, place: number) => (
    <>
      <Extra row={extraRow(place, props)} {...props} />
      <View style={styles.inset}>
        <CarCard item={car} {...{ startDate, endDate, startTime, endTime, origin }} />
      </View>
    </>
  );
  // Nearing the end may be reported repeatedly; the check of fetching keeps a page that is loading
  // from being requested again. header is called as a function, so it must not use hooks of its
  // own.
  return (
    <LongList
      data={list}
      keyOf={keyOf}
      renderRow={drawCar}
      header={header ? header() : <Title {...props} />}
      footer={
        <ListEnd isLoading={fetching} isFailed={props.isFailed} hasMore={hasMore} onRetry={props.onRetry} />
      }
      onNearEnd={() => hasMore && !fetching && setPage?.()}
      contentStyle={[styles.content, props.containerStyle]}
    />
  );
}

/**
 * Draws nothing without a title. titleStyle comes last in the array and therefore wins over the
 * default padding.
 */
const Title = ({ title, titleStyle }: Pick<CarListProps, 'title' | 'titleStyle'>) =>
  title ? (
    <AppText tKey={title} accessibilityRole="header" bold subheader dark style={[styles.title, titleStyle]} />
  ) : null;

interface ExtraProps extends Pick<CarListProps, 'collectionData' | 'city'> {
  /**
   * Taken from extraRow itself, so a new kind of row there is known here too, though it needs its
   * own branch below to be drawn.
   */
  row: ReturnType<typeof extraRow>;
}

/**
 * Gets all props of the list by spread but reads these three. For a place without an extra row it
 * returns null.
 */
function Extra({ row, collectionData, city }: ExtraProps) {
  if (row === 'collections') {
    // Stands outside the inset style, so the carousel gets no side padding from the list, unlike
    // the cars and the card below.
    return (
      <View style={styles.collections}>
        <CollectionsCarousel data={collectionData ?? []} city={city} />
      </View>
    );
  }
  if (row !== 'shareCar') return null;
  return (
    <View style={styles.inset}>
      <ActionCard
        image={Images.shareCar}
        label="guest_host_share_car_btn"
        onActionCardPressed={() => openRoute('StepOneStack', { goBack: true })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: Metrics.section },
  title: { padding: Metrics.section },
  inset: { paddingHorizontal: Metrics.section },
  collections: { marginBottom: Metrics.section },
});
