/*
 * Shows the cars of a search as pins on a map. The search goes through `useMapCars` to the cars,
 * and these go through `useCarMarkers` to the markers that MapFrame draws. Selecting a marker sets
 * `activePin`, which brings up the card of that car. The card reports its height, and from this
 * the screen works out where the map ends and where the position button stands. Pressing the card
 * opens the car with the period that the map was given.
 */
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { useScreenView } from 'App/context/useScreenView';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack, openRoute } from 'App/navigation/openRoute';
import type { Listing } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { MapFrame } from 'App/ui/pages/MapFrame';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MapButton } from './map/MapButton';
import { firstRegion } from './map/resultsMap';
import { SelectedCarCard } from './map/SelectedCarCard';
import { BADGE_SIZE, ClusterBadge, useCarMarkers } from './map/useCarMarkers';
import { useMapCars } from './map/useMapCars';
import { useOwnPosition } from './map/useOwnPosition';
import type { MapParams } from './params';

/**
 * Half a badge and a margin, used as the map's inset on the left and on the right.
 */
const SIDE = BADGE_SIZE / 2 + scale(30);

export default function MapScreen({ route: { params } }: ScreenProps<MapParams>) {
  const { activeSearch, around, startDate = null, endDate = null, startTime = null, endTime = null } = params;
  const t = useT();
  const { code } = useCountry();
  const { top, bottom } = useSafeAreaInsets();
  // Changes several things together: the map keeps its full height under the card, the markers are
  // plain, and a press on the map does not drop the selected car. Keep them in step, as the card
  // is told through `isOverMap` that it lies on the map.
  const isHuawei = useAppSelector(({ setting }) => setting.isHmsAvailable);
  // Holds the whole record, so the card can be drawn without looking the car up in `cars`. Its
  // uuid is the card's key: another car gets a new card with fresh state.
  const [activePin, setActivePin] = useState<Listing | null>(null);
  const [cardHeight, setCardHeight] = useState(0);
  const cars = useMapCars(activeSearch);
  const markers = useCarMarkers(cars, { activePin, select: setActivePin, isPlain: isHuawei });
  // When the map was opened around a given place, the first region is made from that place, and
  // the hook is told to stay away.
  const { locate, isLocating, mapProps } = useOwnPosition({ staysAway: around !== undefined });
  useScreenView('MapScreen');

  // `cardHeight` keeps its last value after the card has gone, so it counts only while a car is
  // selected. With a card of 180, the map ends at 180 + scale(20) from the bottom and the button
  // stands at 180 + scale(30). While this is 0, the button uses the bottom inset instead.
  const covered = activePin ? cardHeight : 0;
  // Later children lie over earlier ones. The waiting cover comes after the map but before the
  // buttons, so the page can be closed while the cars are still loading.
  return (
    <View style={styles.screen}>
      <AppText tKey="map_label" accessibilityRole="header" style={styles.unseen} />
      <View style={[StyleSheet.absoluteFill, !isHuawei && covered > 0 && { bottom: covered + scale(20) }]}>
        <MapFrame
          {...mapProps}
          firstRegion={firstRegion(code, around)}
          markers={markers}
          clusters={{
            radius: 60,
            badge: (count) => <ClusterBadge count={count} />,
            label: (count) => `${count} ${t('cars')}`,
          }}
          insets={{ top: top + BADGE_SIZE + scale(35), bottom: scale(20), left: SIDE, right: SIDE }}
          onPress={isHuawei ? undefined : () => setActivePin(null)}
        />
      </View>
      {!cars && (
        <View style={[StyleSheet.absoluteFill, styles.wait]}>
          <LoadingIndicator />
        </View>
      )}
      <MapButton
        icon={Images.iconHeaderClose}
        label={t('close_label')}
        reach={40}
        onPress={goBack}
        style={{ top: top + Metrics.section, left: Metrics.section }}
      />
      <MapButton
        icon={Images.crosshair}
        label={t('my_position_label')}
        isBusy={isLocating}
        onPress={locate}
        style={{ right: Metrics.section, bottom: (covered || bottom) + scale(30) }}
      />
      {activePin && (
        <SelectedCarCard
          key={activePin.uuid}
          car={activePin}
          isOverMap={isHuawei}
          onHeight={setCardHeight}
          onPress={() =>
            openRoute('CarDetailsScreen', { id: activePin.uuid, startDate, endDate, startTime, endTime })
          }
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  wait: { backgroundColor: Colors.lightGreyLight },
  // Only for screen readers: everybody else sees that this is a map.
  unseen: { position: 'absolute', opacity: 0 },
});
