import type { Prediction } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface PlaceRowProps {
  icon: Picture;
  title: string;
  text?: string;
  onPress: () => void;
  /** Stands beside the row, and is pressed by itself. */
  children?: ReactNode;
}

export const PlaceRow = ({ icon, title, text, onPress, children }: PlaceRowProps) => (
  <View style={styles.row}>
    <Tappable onPress={onPress} style={styles.place}>
      <PictureView picture={icon} />
      <View style={styles.texts}>
        <AppText bold dark numberOfLines={1}>
          {title}
        </AppText>
        {text ? (
          <AppText caption lighter numberOfLines={1}>
            {text}
          </AppText>
        ) : null}
      </View>
    </Tappable>
    {children}
  </View>
);

interface RecentPlacesProps {
  places: readonly Prediction[];
  onChoose: (place: Prediction) => void;
}

/** The first places of the last search. */
export function RecentPlaces({ places, onChoose }: RecentPlacesProps) {
  if (places.length === 0) return null;
  return (
    <View>
      <AppText tKey="recent_searches_title" accessibilityRole="header" caption bold uppercase />
      {places.map((place) => (
        <PlaceRow
          key={place.placeId}
          icon={Images.clock_primary}
          title={place.mainText}
          text={place.secondaryText}
          onPress={() => onChoose(place)}
        >
          <PictureView picture={Images.rightAngleGray} />
        </PlaceRow>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGreyLight,
  },
  place: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: Metrics.halfSection,
  },
  texts: { flex: 1, gap: 2 },
});
