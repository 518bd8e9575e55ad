import type { TextKey } from 'App/base/translations/en';
import { useTransModule } from 'App/base/translations/TransModule';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { StyleSheet, View } from 'react-native';
import { type Figure, type HostTrackedRate, trackedFigures } from './hostTrackedRate';

const ICONS = {
  acceptance_rate: Images.bookingAccepted,
  response_rate: Images.activeSms,
  response_time: Images.bookingPending,
};
const LABELS = ['acceptance_rate', 'response_rate', 'response_time'] as const;

export function HostTrackedRates(rates: HostTrackedRate) {
  const { locale } = useTransModule().localeState;
  const figures = trackedFigures(rates, locale);
  const unknown = !rates.acceptanceRate && !rates.responseRate && !rates.responseTime;
  return (
    <View style={styles.area}>
      <View style={styles.row}>
        {LABELS.map((label) => (
          <Cell key={label} label={label} icon={ICONS[label]} figure={figures[label]} />
        ))}
      </View>
      {unknown && <AppText tKey="not_enough_booking_showcase" bold centered />}
    </View>
  );
}

function Cell({ label, icon, figure }: { label: TextKey; icon: Picture; figure: Figure }) {
  return (
    <View style={styles.cell}>
      <PictureView picture={icon} size={14} tint={Colors.darkGrey} />
      <View style={styles.texts}>
        <AppText tKey={label} small />
        <AppText caption bold color={Colors[figure.color]}>
          {figure.text}
        </AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: 8, width: '100%' },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  cell: { flexDirection: 'row', flexShrink: 1, gap: 4 },
  texts: { flexShrink: 1, gap: 2 },
});
