/*
 * Draws one section for each block it is given: a divider, a heading, the places and, if the block
 * is fixed, a hint below them. Each place is drawn by `Place`, which adds the map button. React
 * tells the blocks apart by `title`, and the places in a block by `label` or, without one, by
 * `text`, so these must differ among siblings.
 */
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Divider } from 'App/ui/lists/Divider';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';
import type { PlaceBlock } from './bookingPlaces';
import { openMap } from './otherApps';
import { RentDetailsStyles } from './RentDetailsStyles';

/** Where the guest gets the car and gives it back, each place with a button to the map. */
export const PlaceBlocks = ({ blocks }: { blocks: readonly PlaceBlock[] }) =>
  blocks.map(({ title, places, isFixed }) => (
    <View key={title} style={styles.block}>
      <Divider />
      <AppText tKey={title} accessibilityRole="header" bold dark />
      {places.map((place) => (
        <Place key={place.label ?? place.text} {...place} />
      ))}
      {isFixed && <AppText tKey="contact_to_change_delivery" caption bold color={Colors.green} />}
    </View>
  ));

/**
 * The map button depends on `address.geo`: a place without it shows its text alone. The button has
 * only a picture, so its spoken label comes from the translations.
 */
function Place({ label, text, address }: PlaceBlock['places'][number]) {
  const t = useT();
  return (
    <View style={RentDetailsStyles.addressContainer}>
      <View style={styles.text}>
        {label && <AppText tKey={label} caption bold />}
        <AppText caption>{text}</AppText>
      </View>
      {address.geo && (
        <Tappable
          reach={14}
          accessibilityLabel={t('map_label')}
          onPress={() => openMap({ deliveryAddress: address })}
        >
          <PictureView picture={Images.mapPrimary} style={RentDetailsStyles.mapIcon} />
        </Tappable>
      )}
    </View>
  );
}

/**
 * The text's `flex: 1` takes up the free width, which makes long addresses wrap and keeps the map
 * button at the edge.
 */
const styles = StyleSheet.create({ block: { gap: 12 }, text: { flex: 1, gap: 2 } });
