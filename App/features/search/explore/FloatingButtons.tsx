/*
 * Places buttons in the lower right corner above the list of cars. The map button hands on the
 * search it was given, while the country button depends on an attribution of the member and works
 * through the country context.
 */
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { openRoute } from 'App/navigation/openRoute';
import { ignoreQuickTap } from 'App/platform/taps';
import { useAppSelector } from 'App/state';
import { FloatingIconButton } from 'App/ui/buttons/FloatingIconButton';
import { Tappable } from 'App/ui/buttons/Tappable';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Shadows } from 'App/ui/theme/shadows';
import { StyleSheet, View } from 'react-native';
import type { MapParams } from '../params';

/** Buttons over the cars: one opens the map, the other, which few members have, changes the country. */
export function FloatingButtons({ map }: { map: MapParams }) {
  const t = useT();
  // Undefined until the member's data is there, which hides the button just as false does.
  const canSwitch = useAppSelector(({ user }) =>
    user.info?.attributions.some(({ key }) => key === 'switch-country'),
  );
  return (
    <View style={styles.area}>
      {canSwitch && <CountryButton />}
      <Tappable onPress={() => openRoute('MapScreen', map)} accessibilityLabel={t('map_label')}>
        <FloatingIconButton icon={Images.map} />
      </Tappable>
    </View>
  );
}

function CountryButton() {
  const t = useT();
  const { code, identifyCountry } = useCountry();
  const change = () => {
    ignoreQuickTap();
    // Switches between two countries: "MY" gives "ID", and any other code gives "MY". The result
    // isn't awaited; the label follows when the context has the new code.
    void identifyCountry(code === 'MY' ? 'ID' : 'MY');
  };
  return (
    <Tappable
      onPress={change}
      accessibilityLabel={`${t('switch_country_label')}: ${code}`}
      style={styles.country}
    >
      <AppText bold dark>
        {code}
      </AppText>
    </Tappable>
  );
}

/**
 * With "box-none" the area itself lets touches through to the cars beneath, and only the buttons
 * take them. The country button is a circle, as 24 is half of 48.
 */
const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    right: Metrics.section,
    bottom: Metrics.section,
    pointerEvents: 'box-none',
  },
  country: {
    width: 48,
    height: 48,
    marginBottom: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: Colors.snow,
    boxShadow: Shadows.floating,
  },
});
