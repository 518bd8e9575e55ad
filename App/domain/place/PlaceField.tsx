import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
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
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { currentPlace } from './currentPlace';

interface PlaceFieldProps {
  text: string;
  onChange: (text: string) => void;
  /** Given where the device's own position may be chosen. */
  onHere?: (place: Place) => void;
}

export function PlaceField({ text, onChange, onHere }: PlaceFieldProps) {
  const t = useT();
  const { code } = useCountry();
  const isFetching = useAppSelector(({ places }) => places.fetching);
  const [isLocating, setLocating] = useState(false);
  const isBusy = isFetching || isLocating;
  const isHere = useIsHere();

  const locate = async () => {
    setLocating(true);
    const found = await currentPlace();
    // Whoever has closed the window, or chosen a place meanwhile, keeps what is theirs.
    if (!isHere()) return;
    setLocating(false);
    if (typeof found === 'string') showAlert('', t(found));
    else onHere?.(found);
  };

  return (
    <View style={styles.row}>
      <View style={[InputBoxStyles.wrapper, styles.field]}>
        <PictureView picture={Images.search} />
        <BoxInput
          autoFocus
          accessibilityLabel={t('search_label')}
          placeholder={code === 'MY' ? 'Try Damansara' : 'Contoh: Setiabudi'}
          autoCorrect={false}
          value={text}
          onChangeText={onChange}
        />
        {isBusy && <LoadingIndicator type="small" style={styles.spinner} />}
      </View>
      {onHere && !isBusy && (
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
