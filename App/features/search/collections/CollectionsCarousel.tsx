/*
 * Lays out the collections as a titled row of tiles that scrolls sideways, handing the same city
 * to each tile.
 */
import type { Collection } from 'App/services/records';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CollectionTile } from './CollectionTile';

interface CollectionsCarouselProps {
  data: readonly Collection[];
  city?: string;
}

export function CollectionsCarousel({ data, city }: CollectionsCarouselProps) {
  // Without collections the title goes too, so no heading stands over an empty row.
  if (data.length === 0) return null;
  return (
    <View>
      <AppText tKey="collection_title" accessibilityRole="header" bold title dark style={styles.title}>
        Collections
      </AppText>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {data.map((item) => (
          <CollectionTile key={item.id} item={item} city={city} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The side padding belongs to the row's content, not to the scroll view, so tiles can scroll up to
 * the screen's edge while the first one lines up with the title.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: Metrics.section, paddingBottom: Metrics.section * 0.75 },
  row: { gap: Metrics.section * 0.75, paddingHorizontal: Metrics.section },
});
