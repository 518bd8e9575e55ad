import { useT } from 'App/base/translations/Translator';
import { storage } from 'App/platform/storage';
import { AppText } from 'App/ui/AppText';
import { BottomModal } from 'App/ui/BottomModal';
import { DropdownIcon } from 'App/ui/DropdownIcon';
import { COUNTRY_DIAL_CODES } from 'App/ui/dialCodes';
import { Flag } from 'App/ui/Flag';
import { FormLabel } from 'App/ui/FormLabel';
import { InputBoxStyles } from 'App/ui/InputBoxStyles';
import { Tappable } from 'App/ui/Tappable';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

export interface Country {
  code: string;
  name: string;
  dial_code?: string;
}

const HOME_COUNTRIES: Record<string, Country> = {
  MY: { code: 'MY', name: 'Malaysia' },
  ID: { code: 'ID', name: 'Indonesia' },
};

interface NationalityPickerProps {
  label: string;
  /** Called with the country that the app runs in, then with each choice. */
  setCountryCode: (country: Country) => void;
}

export function NationalityPicker({ label, setCountryCode }: NationalityPickerProps) {
  const t = useT();
  const [selectedCode, setSelectedCode] = useState<Country>();
  const [visible, setVisible] = useState(false);
  const hideModal = () => setVisible(false);
  const onSelectCode = (country: Country) => {
    setSelectedCode(country);
    setCountryCode(country);
    hideModal();
  };

  useEffect(() => {
    let isShown = true;
    storage.get('@countryCode').then((code) => {
      const home = HOME_COUNTRIES[code ?? ''] ?? HOME_COUNTRIES.MY;
      if (isShown && home) onSelectCode(home);
    });
    return () => {
      isShown = false;
    };
  }, []);

  if (!selectedCode) return null;
  return (
    <View style={styles.field}>
      <FormLabel label={label} />
      <Tappable
        onPress={() => setVisible(true)}
        accessibilityLabel={`${t(label)}: ${selectedCode.name}`}
        style={[InputBoxStyles.wrapper, styles.box, visible && styles.open]}
      >
        <AppText dark>{selectedCode.name}</AppText>
        <Flag code={selectedCode.code} />
        <DropdownIcon customStyles={styles.arrow} />
      </Tappable>
      <BottomModal visible={visible} hideModal={hideModal} accessibilityLabel={t(label)}>
        <FlatList
          data={COUNTRY_DIAL_CODES}
          keyExtractor={({ code }) => code}
          showsVerticalScrollIndicator={false}
          style={styles.list}
          renderItem={({ item }) => (
            <Tappable onPress={() => onSelectCode(item)} accessibilityLabel={item.name} style={styles.row}>
              <AppText>{item.name}</AppText>
              <Flag code={item.code} />
            </Tappable>
          )}
        />
      </BottomModal>
    </View>
  );
}

const between = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const;

const styles = StyleSheet.create({
  field: { marginBottom: Metrics.section },
  box: { ...between, height: 46, paddingLeft: 10, paddingRight: 24 },
  open: { borderWidth: 2, borderColor: Colors.primary },
  arrow: { right: 8, bottom: 18 },
  list: { marginHorizontal: Metrics.section },
  row: { ...between, paddingVertical: Metrics.section, borderBottomWidth: 1, borderColor: Colors.lightGrey },
});
