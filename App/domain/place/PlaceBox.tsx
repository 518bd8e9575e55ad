/*
 * Shows a place in a box styled like an input, and opens `LocationSearchModal` when pressed. The
 * only state here is whether that window is open. The place belongs to the parent: it comes in as
 * `place` and a new choice goes out through `onChoose`.
 */
import type { BookedPlace, Place } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { InputBoxStyles } from 'App/ui/forms/InputBoxStyles';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LocationSearchModal } from './LocationSearchModal';

interface PlaceBoxProps {
  place: BookedPlace | null | undefined;
  /** Null when the member clears the search. */
  onChoose: (place: Place | null) => void;
  /** Also finds places of the other country. */
  abroad?: boolean;
}

/** Opens the search for places, and shows the chosen one. */
export function PlaceBox({ place, onChoose, abroad }: PlaceBoxProps) {
  const [isSearching, setSearching] = useState(false);
  // With `||` an empty name also gives way to the address line. If both are missing, the box shows
  // its placeholder.
  const name = place?.name || place?.addressLine1;
  // The window doesn't close itself when a place is chosen or the search is cleared, so this
  // closes it in both cases.
  const choose = (found: Place | null) => {
    setSearching(false);
    onChoose(found);
  };
  // The window gets the whole `place` but starts its field from `name` alone, so an address line
  // shown in the box isn't used as search text.
  return (
    <>
      <Tappable onPress={() => setSearching(true)} style={[InputBoxStyles.wrapper, styles.place]}>
        {name ? (
          <AppText shrink numberOfLines={2}>
            {name}
          </AppText>
        ) : (
          <AppText tKey="your_address" lighter />
        )}
        <PictureView picture={Images.search} />
      </Tappable>
      <LocationSearchModal
        showSearchModal={isSearching}
        setSearchModalVisibility={() => setSearching(!isSearching)}
        selectedLocation={choose}
        activeLocation={place}
        abroad={abroad}
      />
    </>
  );
}

/**
 * The text may shrink and wrap to two lines, while the icon stays at the right edge.
 */
const styles = StyleSheet.create({
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Metrics.halfSection,
    minHeight: 52,
    marginBottom: Metrics.section,
    paddingHorizontal: Metrics.section,
  },
});
