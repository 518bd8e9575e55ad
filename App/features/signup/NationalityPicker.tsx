/*
 * Lets a person choose a nationality from a list of countries. It begins with the earlier choice
 * or, without one, with the country that the app runs in, which has to be looked up first. The
 * choice is kept here for drawing and passed to the parent at the same time.
 */
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { lastCountry } from 'App/services/lastCountry';
import type { CountryCode } from 'App/services/records';
import { COUNTRY_DIAL_CODES } from 'App/ui/forms/dialCodes';
import { ListField } from 'App/ui/forms/ListField';
import { ListSheet } from 'App/ui/forms/ListSheet';
import { Flag } from 'App/ui/photos/Flag';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export interface Country {
  code: string;
  name: string;
  dial_code?: string;
}

/**
 * Typed as a `Record`, so that a country added to `CountryCode` won't compile until it has an
 * entry here.
 */
const HOME_COUNTRIES: Record<CountryCode, Country> = {
  MY: { code: 'MY', name: 'Malaysia' },
  ID: { code: 'ID', name: 'Indonesia' },
};

interface NationalityPickerProps {
  label: TextKey;
  /** What was chosen before. Without it, the country that the app runs in is chosen. */
  first?: Country;
  /** Called with the country that the app runs in, then with each choice. */
  setCountryCode: (country: Country) => void;
}

export function NationalityPicker({ label, first, setCountryCode }: NationalityPickerProps) {
  const t = useT();
  const [selectedCode, setSelectedCode] = useState(first);
  const [visible, setVisible] = useState(false);
  const hideModal = () => setVisible(false);
  // Serves both the looked-up country and a tapped row, so the parent hears of either in the same
  // way.
  const onSelectCode = (country: Country) => {
    setSelectedCode(country);
    setCountryCode(country);
    hideModal();
  };

  useEffect(() => {
    // The parent is not called in this case, as the country came from there.
    if (first) return;
    // The lookup may answer after the picker is gone; the parent must not be given a country then.
    let isShown = true;
    lastCountry().then((code) => {
      if (isShown) onSelectCode(HOME_COUNTRIES[code ?? 'MY']);
    });
    return () => {
      isShown = false;
    };
  }, []);

  // Nothing is drawn until the lookup has answered, so no choice can be made that its answer would
  // overwrite.
  if (!selectedCode) return null;
  return (
    <View style={styles.field}>
      <ListField label={label} spoken={selectedCode.name} isOpen={visible} onOpen={() => setVisible(true)}>
        <AppText dark shrink style={styles.name}>
          {selectedCode.name}
        </AppText>
        <Flag code={selectedCode.code} />
      </ListField>
      <ListSheet
        visible={visible}
        label={t(label)}
        rows={COUNTRY_DIAL_CODES}
        keyOf={({ code }) => code}
        onChoose={onSelectCode}
        onClose={hideModal}
      >
        {({ name, code }) => (
          <>
            <AppText shrink>{name}</AppText>
            <Flag code={code} />
          </>
        )}
      </ListSheet>
    </View>
  );
}

const styles = StyleSheet.create({ field: { marginBottom: Metrics.section }, name: { flex: 1 } });
