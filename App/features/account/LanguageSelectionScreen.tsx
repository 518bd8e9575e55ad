/*
 * Lists the languages the app offers and switches to one as soon as its circle is pressed; there
 * is no button to confirm. The choice lives in `useLanguage`, so the mark moves when that hook
 * returns another option.
 */
import { LANGUAGE_OPTIONS } from 'App/context/preferredLanguage';
import { useLanguage } from 'App/context/useLanguage';
import { Tappable } from 'App/ui/buttons/Tappable';
import { RadioGroup } from 'App/ui/forms/RadioGroup';
import { SelectionCircle } from 'App/ui/forms/SelectionCircle';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';

export default function LanguageSelectionScreen() {
  // The chosen option is found with `===`, so `language` has to be one of the very objects in
  // `LANGUAGE_OPTIONS`. A copy with the same tag would leave all circles empty.
  const { language, chooseLanguage } = useLanguage();
  return (
    <ScrollView style={styles.page}>
      {/* The arrow keys only move the focus: each choice changes the language of the whole page. */}
      <RadioGroup choosesByArrowKeys={false} accessibilityLabel="Language" style={styles.list}>
        {LANGUAGE_OPTIONS.map((option) => (
          <View key={option.languageTag} style={styles.row}>
            <AppText style={styles.name}>{option.name}</AppText>
            <Tappable
              accessibilityRole="radio"
              accessibilityLabel={option.name}
              aria-checked={option === language}
              reach={10}
              onPress={() => void chooseLanguage(option)}
            >
              <SelectionCircle isChosen={option === language} />
            </Tappable>
          </View>
        ))}
      </RadioGroup>
    </ScrollView>
  );
}

/**
 * The name takes the free width and pushes the circle to the right edge. It is not pressable
 * itself, which is why the circle repeats it as its label.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  list: { paddingHorizontal: Metrics.section },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.section,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.dividerDark,
  },
  name: { flex: 1 },
});
