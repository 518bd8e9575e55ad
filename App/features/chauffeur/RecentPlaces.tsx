/*
 * Draws rows for places and, from them, a list of recently searched ones. Each row follows its own
 * press, so a slow answer shows a spinner only where the member pressed. The list adds the heading
 * and passes the pressed place on to its caller.
 */
import type { Prediction } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface PlaceRowProps {
  icon: Picture;
  title: string;
  /**
   * Left out or empty, the second line is not drawn and takes no space.
   */
  text?: string;
  /** Where this answers with a promise, a spinner shows until its end that the press counts. */
  onPress: () => unknown;
  /** Stands beside the row, and is pressed by itself. */
  children?: ReactNode;
}

export function PlaceRow({ icon, title, text, onPress, children }: PlaceRowProps) {
  const [isBusy, setBusy] = useState(false);
  // Awaiting works for a plain value as well as a promise, so callers need not be async. With a
  // plain value the spinner is gone again almost at once.
  const press = async () => {
    setBusy(true);
    await onPress();
    setBusy(false);
  };
  // The children stand outside the pressable part, so a button placed there does not set off
  // onPress. The text is tested with a ternary, since an empty string left by && would be rendered
  // outside a text element, which React Native does not allow.
  return (
    <View style={styles.row}>
      <Tappable onPress={press} style={styles.place}>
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
        {isBusy && <LoadingIndicator type="small" style={styles.spinner} />}
      </Tappable>
      {children}
    </View>
  );
}

interface RecentPlacesProps {
  places: readonly Prediction[];
  onChoose: (place: Prediction) => unknown;
}

/** The first places of the last search. */
export function RecentPlaces({ places, onChoose }: RecentPlacesProps) {
  // Without places the heading goes too, so the panel around it shows no empty section.
  if (places.length === 0) return null;
  // Rows are keyed by placeId, so it must be unique within the list; this also keeps a row's
  // spinner with its place if the order changes.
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

/**
 * The spinner neither grows nor shrinks, which leaves the remaining width to the texts.
 */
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
  spinner: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
});
