import { useT } from 'App/base/translations/Translator';
import { useScreenView } from 'App/context/useScreenView';
import { openRoute } from 'App/navigation/openRoute';
import { FloatingIconButton } from 'App/ui/buttons/FloatingIconButton';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CountryModal } from './CountryModal';
import { GuestExploreFailure } from './GuestExploreFailure';
import { GuestExploreList } from './GuestExploreList';
import { useGuestCatalogue } from './useGuestCatalogue';

export default function GuestHomeScreen() {
  useScreenView('GuestExplore');
  const t = useT();
  const { top } = useSafeAreaInsets();
  const { cars, isLoading, load } = useGuestCatalogue();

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

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  map: { position: 'absolute', right: 16, bottom: 4 },
});
