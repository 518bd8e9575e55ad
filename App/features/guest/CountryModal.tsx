/*
 * Shows a window with a choice of two countries while the guest's own is only a guess. The country
 * context says whether it is one, and that opens the window; a tap on a row merely marks a
 * country, and the button hands it back to the context. Whether the window is wanted and whether
 * it is visible are kept apart, because it also has to hide while another screen is in front.
 */
import { useCountry } from 'App/context/country';
import type { CountryCode } from 'App/services/records';
import { Button } from 'App/ui/buttons/Button';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Flag } from 'App/ui/photos/Flag';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images/firstPage';
import { Metrics } from 'App/ui/theme/Metrics';
import { Modal } from 'App/ui/windows/Modal';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

/**
 * `as const` keeps the codes as the literals 'MY' and 'ID', so that they fit `CountryCode`. The
 * names are shown as they stand, without translation.
 */
const COUNTRIES = [
  { code: 'MY', name: 'Malaysia' },
  { code: 'ID', name: 'Indonesia' },
] as const;

/** Asks for the guest's country when the app could only guess it. Only the guest's answer closes the window. */
export function CountryModal() {
  const { isFallback, identifyCountry } = useCountry();
  const isFocused = useIsFocused();
  // Stays true while the screen is out of focus, so the window is back, with the same row marked,
  // when the guest returns.
  const [isAsking, setAsking] = useState(false);
  // Nothing is marked at first, and the button is disabled until something is, so `confirm`
  // doesn't run without a country.
  const [chosen, setChosen] = useState<CountryCode>();

  // Opens the window but doesn't close it: if `isFallback` turns false by other means, the
  // question stays until it is answered.
  useEffect(() => {
    if (isFallback) setAsking(true);
  }, [isFallback]);

  const confirm = () => {
    // Closing doesn't wait for the context to take the country over; the window is gone with this
    // press.
    identifyCountry(chosen);
    setAsking(false);
  };

  return (
    <Modal visible={isAsking && isFocused} panelStyle={styles.panel}>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.picture}>
          <PictureView picture={Images.asean} width={280} height={200} />
        </View>
        <AppText tKey="country_chooser_title" accessibilityRole="header" bold display primaryColor />
        <AppText tKey="country_chooser_text" style={styles.text} />
        <View accessibilityRole="radiogroup">
          {COUNTRIES.map(({ code, name }) => (
            <CountryRow
              key={code}
              code={code}
              name={name}
              selected={code === chosen}
              onPress={() => setChosen(code)}
            />
          ))}
        </View>
        <View style={styles.bottom}>
          <Button title="next_btn" disabled={!chosen} onPress={confirm} />
        </View>
      </ScrollView>
    </Modal>
  );
}

interface CountryRowProps {
  code: CountryCode;
  name: string;
  selected: boolean;
  onPress: () => void;
}

/**
 * One choice of the radio group. It holds no state: the parent compares its code with the chosen
 * one, so two rows can't be marked at once.
 */
function CountryRow({ code, name, selected, onPress }: CountryRowProps) {
  return (
    <Tappable accessibilityRole="radio" aria-checked={selected} onPress={onPress} style={styles.row}>
      <View style={[styles.mark, selected && styles.selected]}>
        {selected && <PictureView picture={Images.checked} size={20} />}
      </View>
      <AppText bold dark style={styles.name}>
        {name}
      </AppText>
      <Flag code={code} />
    </Tappable>
  );
}

/**
 * `page` fills at least the whole window, and the spare height is shared 2 to 1 between `picture`
 * and `bottom`, which keeps the button at the lower edge. On a low screen there is none to share
 * and the page scrolls. The radius of `mark` is half its 36, which makes it a circle.
 */
const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: Colors.snow },
  page: { flexGrow: 1, padding: Metrics.section },
  picture: { flexGrow: 2, minHeight: 220, alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: Metrics.halfSection, marginBottom: Metrics.section },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56 },
  mark: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 18,
    borderColor: Colors.lightGreyDark,
    backgroundColor: Colors.snow,
  },
  selected: { borderColor: Colors.primary, backgroundColor: Colors.primary },
  name: { flex: 1 },
  bottom: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: Metrics.section },
});
