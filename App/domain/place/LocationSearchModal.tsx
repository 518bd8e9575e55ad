import { useT } from 'App/base/translations/Translator';
import { firebase } from 'App/platform/analytics';
import { streamEvent } from 'App/services/analytics';
import type { City, Place } from 'App/services/records';
import { useAppDispatch } from 'App/state';
import PlacesActions from 'App/state/places';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Modal } from 'App/ui/windows/Modal';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CityList } from './CityList';
import { FoundPlaces } from './FoundPlaces';
import { OWN_PLACE, PlaceField } from './PlaceField';

interface LocationSearchModalProps {
  showSearchModal: boolean;
  /** Called to close the window. */
  setSearchModalVisibility: () => void;
  /** Null when the member clears the search. The caller closes the window: choosing a place doesn't. */
  selectedLocation: (place: Place | null) => void;
  selectedCity?: (city: City | null) => void;
  /** Also lists the country's cities. */
  citySelection?: boolean;
  /** Also finds places of the other country. */
  abroad?: boolean;
  /** Also offers the position of the device. */
  currentLocation?: boolean;
  /** The place or city that is searched now: its name stands in the field. */
  activeLocation?: { name?: string } | null;
}

/** A text with fewer letters finds too many places. */
const SHORTEST_SEARCH = 3;

/** Finds a place by its name. */
export function LocationSearchModal(props: LocationSearchModalProps) {
  const t = useT();
  return (
    <Modal
      visible={props.showSearchModal}
      hideModal={props.setSearchModalVisibility}
      label={t('search_label')}
      panelStyle={styles.panel}
    >
      <Search {...props} />
    </Modal>
  );
}

function Search(props: LocationSearchModalProps) {
  const { selectedLocation, selectedCity, setSearchModalVisibility, activeLocation } = props;
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  const { name = '' } = activeLocation ?? {};
  const [text, setText] = useState(name === OWN_PLACE ? '' : name);
  const isSearching = text.length >= SHORTEST_SEARCH;

  useEffect(() => {
    firebase.logScreenView('SearchScreen');
    void streamEvent({ data: { type: 'set_screen', screen: 'SearchScreen' } });
  }, []);
  useEffect(() => {
    if (isSearching) void dispatch(PlacesActions.placesRequest({ q: text, abroad: props.abroad }));
  }, [text]);

  const clear = () => {
    setText('');
    selectedCity?.(null);
    selectedLocation(null);
  };
  const chooseCity = (city: City) => {
    selectedCity?.(city);
    setSearchModalVisibility();
  };

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <HeaderBar
        leftIcon={Images.iconHeaderClose}
        leftAction={setSearchModalVisibility}
        rightText="clear_btn"
        rightAction={clear}
      />
      <PlaceField
        text={text}
        onChange={setText}
        onLocated={props.currentLocation ? selectedLocation : undefined}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.results}>
        <FoundPlaces isSearching={isSearching} onChoose={selectedLocation} />
        {props.citySelection && !isSearching && <CityList onChoose={chooseCity} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  page: { flex: 1, backgroundColor: Colors.snow },
  results: { paddingBottom: 32 },
});
