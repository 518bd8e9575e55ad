/*
 * Puts a section title above a horizontal list of cars and leaves the drawing of each car to the
 * caller's `card` function.
 */
import type { Listing } from 'App/services/records';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SectionTitle } from './SectionTitle';

interface HomeCarListProps {
  title: string;
  cars: readonly Listing[];
  onMore?: () => void;
  /**
   * Called as a plain function for each row item, not mounted as a component, so it must not use
   * hooks itself.
   */
  card: (car: Listing) => ReactElement;
}

/** A row of cars that runs out of the screen at its end. */
export function HomeCarList({ title, cars, onMore, card }: HomeCarListProps) {
  return (
    <View>
      <SectionTitle tKey={title} onMore={onMore} />
      <FlatList
        horizontal
        data={cars}
        keyExtractor={({ uuid }) => uuid}
        renderItem={({ item }) => card(item)}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

/**
 * The padding belongs to the scrolled content, so the first card is inset while later cards can
 * slide up to the screen's edge.
 */
const styles = StyleSheet.create({
  row: { gap: Metrics.section * 0.75, paddingHorizontal: Metrics.section },
});
