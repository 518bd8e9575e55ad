import { useT } from 'App/base/translations/Translator';
import { useTransModule } from 'App/base/translations/TransModule';
import { Tappable } from 'App/ui/buttons/Tappable';
import { ListSheet } from 'App/ui/forms/ListSheet';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  ENGLISH,
  LANGUAGE_OPTIONS,
  type LanguageOption,
  readPreferredLanguage,
  storePreferredLanguage,
} from './preferredLanguage';

/** Switches the language, for visitors who have not signed in. White, for dark backgrounds. */
export function LanguagePicker() {
  const { localeState, setLocale } = useTransModule();
  const label = useT()('language_label');
  const [open, setOpen] = useState(false);
  const [shown, setShown] = useState(ENGLISH);

  useEffect(() => {
    let current = true;
    readPreferredLanguage().then((stored) => current && stored && setShown(stored));
    return () => {
      current = false;
    };
  }, [localeState.locale]);

  const choose = async (option: LanguageOption) => {
    try {
      await storePreferredLanguage(option);
      setShown(option);
      setLocale(option.languageTag);
    } catch {
      console.log('error');
    }
    setOpen(false);
  };

  return (
    <>
      <Tappable
        reach={12}
        accessibilityLabel={`${label}: ${shown.name}`}
        onPress={() => setOpen(true)}
        style={styles.button}
      >
        <AppText white bold uppercase>
          {shown.languageTag}
        </AppText>
        <PictureView picture={Images.arrowDownWhite} size={20} />
      </Tappable>
      <ListSheet
        visible={open}
        label={label}
        rows={LANGUAGE_OPTIONS}
        keyOf={({ languageTag }) => languageTag}
        chosen={shown.languageTag}
        onChoose={(option) => void choose(option)}
        onClose={() => setOpen(false)}
      >
        {({ name }) => <AppText>{name}</AppText>}
      </ListSheet>
    </>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center' },
});
