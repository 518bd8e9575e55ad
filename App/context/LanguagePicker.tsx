/*
 * Shows the tag of the current language on a button, which opens a sheet with the language
 * options. A choice goes through `useLanguage`, and the button then shows the language that the
 * hook reports. The only state kept here is whether the sheet is open.
 */
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { ListSheet } from 'App/ui/forms/ListSheet';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LANGUAGE_OPTIONS, type LanguageOption } from './preferredLanguage';
import { useLanguage } from './useLanguage';

/** Switches the language, for visitors who have not signed in. White, for dark backgrounds. */
export function LanguagePicker() {
  const { language, chooseLanguage } = useLanguage();
  const label = useT()('language_label');
  const [open, setOpen] = useState(false);

  // The sheet stays open until the choice has been dealt with. It closes only if `chooseLanguage`
  // resolves, so that function has to handle a failed write itself: a rejection would skip the
  // closing.
  const choose = async (option: LanguageOption) => {
    await chooseLanguage(option);
    setOpen(false);
  };

  return (
    <>
      <Tappable
        reach={12}
        accessibilityLabel={`${label}: ${language.name}`}
        onPress={() => setOpen(true)}
        style={styles.button}
      >
        <AppText white bold uppercase>
          {language.languageTag}
        </AppText>
        <PictureView picture={Images.arrowDownWhite} size={20} />
      </Tappable>
      <ListSheet
        visible={open}
        label={label}
        rows={LANGUAGE_OPTIONS}
        keyOf={({ languageTag }) => languageTag}
        chosen={language.languageTag}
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
