/*
 * Draws a rounded field with a search icon and one line of text: the name of the searched city or
 * place, or a placeholder. It takes no input itself.
 */
import type { City, Place } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

export interface SearchedArea {
  location: Place | null;
  city: Pick<City, 'name' | 'slug'> | null;
}

/** Names where the search looks. */
export function SearchLabel({ location, city }: SearchedArea) {
  // The city wins over the place. Only null and undefined fall through to the place; an empty city
  // name leads to the placeholder instead.
  const name = city?.name ?? location?.name;
  return (
    <View style={styles.field}>
      <PictureView picture={Images.search} />
      {name ? (
        <AppText numberOfLines={1} shrink>
          {name}
        </AppText>
      ) : (
        <AppText tKey="explore_search_input_placeholder" lighter numberOfLines={1} shrink />
      )}
    </View>
  );
}

/**
 * Half of the height as radius (22 of 44) rounds the ends fully.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.halfSection,
    height: scale(44),
    paddingHorizontal: scale(12),
    borderRadius: scale(22),
    backgroundColor: Colors.lightGreyLight,
  },
});
