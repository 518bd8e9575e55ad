/*
 * Runs the first page a guest sees: the catalogue as a list, a floating button to the map and the
 * country modal. The hook useGuestCatalogue supplies the cars, the loading flag and the function
 * that loads again. If loading ends without cars, a failure page with support contacts replaces
 * everything, and its retry button calls that same function.
 */
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { supportAddress, writeToSupport } from 'App/context/supportMail';
import { useScreenView } from 'App/context/useScreenView';
import { carBeforeLogIn } from 'App/domain/car/visit';
import { openRoute } from 'App/navigation/openRoute';
import { Button } from 'App/ui/buttons/Button';
import { FloatingIconButton } from 'App/ui/buttons/FloatingIconButton';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images/firstPage';
import { Metrics } from 'App/ui/theme/Metrics';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CountryModal } from './CountryModal';
import { GuestExploreList } from './GuestExploreList';
import { useGuestCatalogue } from './useGuestCatalogue';

/**
 * The focus effect needs its memoised callback: useFocusEffect runs again for a new function, so
 * without useCallback a mere render would clear carBeforeLogIn too. All hooks stand above the
 * early return, because React needs them in the same order on each render.
 */
export default function GuestHomeScreen() {
  useScreenView('GuestExplore');
  const t = useT();
  const { top } = useSafeAreaInsets();
  const { cars, isLoading, load } = useGuestCatalogue();
  // Visitors who are back here look for another car. After a sign-out, this may be somebody else.
  useFocusEffect(useCallback(() => carBeforeLogIn.set(undefined), []));

  // An empty catalogue counts as a failure whatever the reason, but not while loading, or the
  // failure page would flash up first. During a reload the list gets no cars even if old ones
  // remain: with 12 cars and isLoading true it shows just its header and the indicator.
  if (cars.length === 0 && !isLoading) return <GuestExploreFailure onRetry={load} />;
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <GuestExploreList list={isLoading ? [] : cars} isLoading={isLoading} />
      <Tappable
        accessibilityLabel={t('map_label')}
        onPress={() => openRoute('GuestMapScreen')}
        style={styles.map}
      >
        <FloatingIconButton icon={Images.map} />
      </Tappable>
      <CountryModal />
    </View>
  );
}

/** What a guest can try when the cars don't load. */
const ADVICE = ['guest_failure_connection', 'guest_failure_restart', 'guest_failure_reinstall'] as const;

/**
 * Takes the whole page, so the map button and country modal are gone until a retry sets isLoading
 * or brings cars.
 */
function GuestExploreFailure({ onRetry }: { onRetry: () => void }) {
  const t = useT();
  const { code } = useCountry();
  // Both countries' addresses are shown to everyone, joined by a translated "or"; the visitor's
  // own code matters only when the link is pressed.
  const mailboxes = ['MY', 'ID'].map(supportAddress).join(` ${t('or_text')} `);
  return (
    <ScrollView contentContainerStyle={styles.failure}>
      <PictureView picture={Images.noInternet} size={180} style={styles.picture} />
      <AppText tKey="guest_failure_title" accessibilityRole="header" bold headline primaryColor />
      <AppText tKey="guest_failure_check" />
      <View style={styles.advice}>
        {ADVICE.map((advice) => (
          <AppText key={advice} tKey={advice} />
        ))}
      </View>
      <AppText>
        <AppText tKey="guest_failure_contact" />{' '}
        <AppText accessibilityRole="link" primaryColor underline onPress={() => writeToSupport(code)}>
          {mailboxes}
        </AppText>
      </AppText>
      <Button title="try_again_btn" onPress={onRetry} buttonStyles={styles.button} />
    </ScrollView>
  );
}

/**
 * In failure, flexGrow lets the content fill the screen so that it can be centred, yet still grow
 * and scroll when the text is taller. The map button is positioned absolutely, so it takes no room
 * from the list.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  map: { position: 'absolute', right: 16, bottom: 4 },
  failure: { flexGrow: 1, justifyContent: 'center', gap: 12, padding: Metrics.doubleSection },
  picture: { alignSelf: 'center' },
  advice: { gap: 4, paddingLeft: Metrics.section },
  button: { marginTop: Metrics.section },
});
