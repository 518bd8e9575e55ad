/*
 * Shows a tile for each optional feature, marked by the features of the host's own listing, and
 * turns a press into a change of that listing. What is drawn and what is saved come from two
 * places: the tiles use the features of the last render, while the change is worked out from those
 * handed to it when it is applied.
 */
import { toggled } from 'App/base/toggled';
import { FeatureTile } from 'App/domain/car/FeatureTile';
import { OPTIONAL_FEATURES } from 'App/domain/car/optionalFeatures';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { StyleSheet, View } from 'react-native';
import type { OwnListingParams } from '../params';
import { useChangeListing, useOwnListing } from '../useOwnListing';
import { EditPage } from './EditPage';

/** What the car offers beside its specifications. Each press is saved at once. */
export default function CarDetailsEditScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  const features = useOwnListing(params.uuid)?.features ?? [];
  const changeListing = useChangeListing(params.uuid, 'updated_successfully');
  const change = (slug: string) => {
    // The wish is fixed at the press. If 'x' is shown as off, it is wanted on; should the listing
    // hold 'x' by then, toggling would take it away, so the list stays as it is.
    const isWanted = !features.includes(slug);
    void changeListing(({ features: held }) => ({
      features: held.includes(slug) === isWanted ? held : toggled(held, slug),
    }));
  };
  return (
    <EditPage title="car_details_title">
      <View style={styles.features}>
        {OPTIONAL_FEATURES.map((feature) => (
          <FeatureTile
            key={feature.slug}
            item={feature}
            selectedItems={features}
            selectFeature={({ slug }) => change(slug)}
            customStyle={styles.feature}
          />
        ))}
      </View>
    </EditPage>
  );
}

const styles = StyleSheet.create({
  features: { flexDirection: 'row', flexWrap: 'wrap' },
  feature: { margin: 5 },
});
