/*
 * Draws the long list with FlatList, four rows at first and in each batch. A `windowSize` of 7
 * keeps the view and about three view heights on either side, and `onNearEnd` fires within half a
 * view of the end.
 */
import { FlatList } from 'react-native';
import type { LongListPort } from './types';

const port: LongListPort = {
  LongList: ({ data, keyOf, renderRow, header, footer, onNearEnd, contentStyle }) => (
    <FlatList
      data={data}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => renderRow(item, index)}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      onEndReached={onNearEnd}
      onEndReachedThreshold={0.5}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentStyle}
      initialNumToRender={4}
      maxToRenderPerBatch={4}
      windowSize={7}
    />
  ),
};

export const { LongList } = port;
