/*
 * Draws a row of collection tiles that scrolls sideways. The city goes unchanged from the carousel
 * through each tile into the parameters of CollectionScreen, which asks for the cars of that city.
 * Without a city, that page falls back on the member's position.
 */
import { openRoute } from 'App/navigation/openRoute';
import { logEvent } from 'App/services/analytics';
import type { Collection } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/scale';
import { ScrollView, StyleSheet, View } from 'react-native';

interface CollectionsCarouselProps {
  data: readonly Collection[];
  city?: string;
}

export function CollectionsCarousel({ data, city }: CollectionsCarouselProps) {
  // Otherwise the title would stand above an empty row.
  if (data.length === 0) return null;
  return (
    <View>
      <AppText tKey="collection_title" accessibilityRole="header" bold title dark style={styles.title} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {data.map((item) => (
          <CollectionTile key={item.id} item={item} city={city} />
        ))}
      </ScrollView>
    </View>
  );
}

interface CollectionTileProps {
  item: Collection;
  /** Slug of the city whose cars the collection shows. */
  city?: string;
}

function CollectionTile({ item, city }: CollectionTileProps) {
  // Slightly less than half of the column: 192 of 400. Two tiles take 384 of it before the gap and
  // the padding are added.
  const width = useColumnWidth() * 0.48;
  const { id, title, thumbnailImage } = item;
  // The event carries the title, while the route gets the id, by which the next page loads the
  // collection.
  const open = () => {
    logEvent({ key: 'Collections_open', data: { value: title } }, ['leanplum', 'firebase', 'appsflyer']);
    openRoute('CollectionScreen', { id, city });
  };
  // Each tile shows the same words, so the title is given as the label to tell the tiles apart for
  // screen readers. The picture comes first and is placed absolutely, so the words lie over it.
  return (
    <Tappable accessibilityLabel={title} onPress={open} style={[styles.tile, { width }]}>
      <PictureView picture={thumbnailImage} fit="cover" width="100%" height="100%" style={styles.picture} />
      <View style={styles.label}>
        <AppText tKey="tab_explore" caption bold white />
      </View>
    </Tappable>
  );
}

/**
 * `overflow: 'hidden'` on the tile cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: Metrics.section, paddingBottom: Metrics.section * 0.75 },
  row: { gap: Metrics.section * 0.75, paddingHorizontal: Metrics.section },
  tile: {
    height: scale(260),
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: Metrics.section,
    overflow: 'hidden',
    borderRadius: scale(12),
    backgroundColor: Colors.lightGreyLight,
  },
  picture: { position: 'absolute', top: 0, left: 0 },
  label: {
    paddingHorizontal: Metrics.section,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.snow,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
});
