/*
 * Lists the cars from the route's params with a switch for each, and opens PurchaseOrderScreen
 * with the ids of those switched on. The selection lives only in this component's state, and the
 * button becomes valid with the first car chosen. Cars without an `id` get no row, as an order
 * names its cars by `id`.
 */
import { toggled } from 'App/base/toggled';
import { carName } from 'App/domain/car/carCard';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import type { Id } from 'App/services/records';
import { FormButton } from 'App/ui/forms/FormButton';
import { SwitchRow } from 'App/ui/forms/SwitchRow';
import { Divider } from 'App/ui/lists/Divider';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TrackersSelectParams } from './params';
import { AboutTrackers, TrackerBanner } from './TrackerBanner';

/** Lets the host order trackers for several cars at once. */
export default function TrackersSelectScreen({ route: { params } }: ScreenProps<TrackersSelectParams>) {
  const { bottom } = useSafeAreaInsets();
  // Holds `id`s, while the rows are keyed by `uuid`. With 7 and 9 chosen, the order page gets
  // `listings: [7, 9]` and asks for 2 x 180 = 360. The array is readonly, so a change sets a new
  // one and the order is given a copy.
  const [chosen, setChosen] = useState<readonly Id[]>([]);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <TrackerBanner />
      <View style={[styles.content, { paddingBottom: bottom + Metrics.section }]}>
        <AboutTrackers />
        <Divider />
        <AppText tKey="korvi_track_selection_title" accessibilityRole="header" subheader bold />
        {(params?.list ?? []).map(
          ({ uuid, id, model, registrationNo }) =>
            id !== undefined && (
              <SwitchRow
                key={uuid}
                title={carName({ model }) ?? ''}
                subtitle={registrationNo}
                value={chosen.includes(id)}
                onSwitch={() => setChosen(toggled(chosen, id))}
              />
            ),
        )}
        <View style={styles.end}>
          <FormButton
            title="request_korvi_track_btn"
            isValid={chosen.length > 0}
            onPress={() => openRoute('PurchaseOrderScreen', { listings: [...chosen] })}
          />
        </View>
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` on the page, the content and `end` pushes the button to the bottom when the list is
 * short; a longer list simply scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  page: { flexGrow: 1 },
  content: { flexGrow: 1, gap: Metrics.section, padding: Metrics.section },
  end: { flexGrow: 1, justifyContent: 'flex-end' },
});
