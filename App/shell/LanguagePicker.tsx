/*
 * Lets a visitor switch the app's language from a small button that opens a list of choices. The
 * last stored choice is read once after mounting and only changes what the button shows; a new
 * choice is stored, shown and then handed to the translation module. Each option is a radio
 * button, and the one whose tag equals the shown language is checked.
 */
import { useT } from 'App/base/translations/Translator';
import { useTransModule } from 'App/base/translations/TransModule';
import { AppText } from 'App/ui/AppText';
import { BottomModal } from 'App/ui/BottomModal';
import { Divider } from 'App/ui/Divider';
import { PictureView } from 'App/ui/Picture';
import { Tappable } from 'App/ui/Tappable';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Fragment, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  ENGLISH,
  LANGUAGE_OPTIONS,
  type LanguageOption,
  readPreferredLanguage,
  storePreferredLanguage,
} from './preferredLanguage';

/** The language switch that visitors meet before they sign in; for dark grounds. */
export function LanguagePicker() {
  const { setLocale } = useTransModule();
  const label = useT()('language_label');
  const [open, setOpen] = useState(false);
  // English stands here until the stored choice has been read, and stays when nothing is stored.
  const [shown, setShown] = useState(ENGLISH);

  useEffect(() => {
    // Reading is asynchronous, so the picker may be gone when the answer comes; the cleanup turns
    // this off and the late answer is dropped.
    let current = true;
    readPreferredLanguage().then((stored) => current && stored && setShown(stored));
    return () => {
      current = false;
    };
  }, []);

  // Storing comes first: when it fails, neither the button nor the app's locale changes, so both
  // still agree with what a next start would read.
  const choose = async (option: LanguageOption) => {
    try {
      await storePreferredLanguage(option);
      setShown(option);
      setLocale(option.languageTag);
    } catch {
      console.log('error');
    }
    // Stands after the try block, so the list closes whether or not the choice could be stored.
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
      <BottomModal visible={open} hideModal={() => setOpen(false)} maxHeight="80%" accessibilityLabel={label}>
        <ScrollView showsVerticalScrollIndicator={false} style={styles.list}>
          <View accessibilityRole="radiogroup">
            {LANGUAGE_OPTIONS.map((option, index) => (
              <Fragment key={option.languageTag}>
                {index > 0 && <Divider />}
                <Tappable
                  accessibilityRole="radio"
                  aria-checked={option.languageTag === shown.languageTag}
                  onPress={() => void choose(option)}
                  style={styles.option}
                >
                  <AppText>{option.name}</AppText>
                </Tappable>
              </Fragment>
            ))}
          </View>
        </ScrollView>
      </BottomModal>
    </>
  );
}

/**
 * The list takes no more height than its options need, but may shrink below that and scroll when
 * the modal reaches its 80% limit.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center' },
  list: { flexGrow: 0, flexShrink: 1 },
  option: { padding: Metrics.section },
});
