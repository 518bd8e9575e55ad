import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { devicePosition } from 'App/context/location';
import { showAlert } from 'App/platform/alert';
import { useIsHere } from 'App/requests/useIsHere';
import type { Place } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Tappable } from 'App/ui/buttons/Tappable';
import { BoxInput } from 'App/ui/forms/BoxInput';
import { InputBoxStyles } from 'App/ui/forms/InputBoxStyles';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The name of the place where the device is. No search finds it. */
export const OWN_PLACE = 'Current location';

/** The place where the device is, or the reason why the device can't tell. */
async function currentPlace(): Promise<Place | TextKey> {
  const found = await devicePosition();
  if (typeof found === 'string') return found;
  return { name: OWN_PLACE, geo: { type: 'Point', coordinates: [found.lng, found.lat] } };
}

interface PlaceFieldProps {
  text: string;
  onChange: (text: string) => void;
  /** Called with the place of the device. Without it, the button that looks for that place is missing. */
  onLocated?: (place: Place) => void;
}

export function PlaceField({ text, onChange, onLocated }: PlaceFieldProps) {
  const t = useT();
  const { code } = useCountry();
  const isFetching = useAppSelector(({ places }) => places.fetching);
  const [isLocating, setLocating] = useState(false);
  const isBusy = isFetching || isLocating;
  const isHere = useIsHere();
  const newestText = useRef(text);
  newestText.current = text;

  const locate = async () => {
    setLocating(true);
    const found = await currentPlace();
    // The position may come after the person has closed the window or chosen another place.
    if (!isHere()) return;
    setLocating(false);
    // Indoors a phone may search for long: whoever types a name meanwhile no longer waits for the position.
    if (newestText.current !== text) return;
    if (typeof found === 'string') showAlert('', t(found));
    else onLocated?.(found);
  };

  return (
    <View style={styles.row}>
      <View style={[InputBoxStyles.wrapper, styles.field]}>
        <PictureView picture={Images.search} />
        <BoxInput
          autoFocus
          accessibilityLabel={t('search_label')}
          placeholder={code === 'MY' ? t('place_search_example') : 'Contoh: Setiabudi'}
          autoCorrect={false}
          value={text}
          onChangeText={onChange}
        />
        {isBusy && <LoadingIndicator type="small" style={styles.spinner} />}
      </View>
      {onLocated && !isBusy && (
        <Tappable accessibilityLabel={t('my_position_label')} onPress={locate} style={styles.here}>
          <PictureView picture={Images.crosshair} />
        </Tappable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: Metrics.section },
  field: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingLeft: 10 },
  spinner: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', paddingRight: 10 },
  here: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
