/*
 * Lets people switch their notification settings, and leads on to the choice of language and to
 * the store page, with the app's version and the country at the end. The switches come from
 * useSettings, which also tells whether they are loading or have failed, and saves them. While
 * they load, an indicator takes the whole page. After a failure the offer to retry stands above
 * the switches, and the rows that need no settings stay within reach.
 */
import { APP_INFO } from 'App/base/appInfo';
import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { openStorePage } from 'App/context/openStorePage';
import { useScreenView } from 'App/context/useScreenView';
import { openRoute } from 'App/navigation/openRoute';
import { SwitchRow } from 'App/ui/forms/SwitchRow';
import { MenuRow } from 'App/ui/lists/MenuRow';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSettings } from './useSettings';

export default function SettingsScreen() {
  const t = useT();
  // Only the code ID shows as Indonesia; every other code shows as Malaysia.
  const { code } = useCountry();
  const { settings, isLoading, hasFailed, load, save } = useSettings();
  useScreenView('SettingScreen');
  // Has to stand below the hooks: React needs the same hooks in the same order on every render, so
  // a return above one of them would break the page once loading ends.
  if (isLoading) return <LoadingIndicator style={styles.page} />;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <AppText
        tKey="notification_title"
        accessibilityRole="header"
        bold
        fs={14}
        dark
        style={styles.heading}
      />
      {hasFailed && <LoadFailure onRetry={load} />}
      {settings
        // The language is chosen on another page.
        .filter(({ key }) => key !== 'language')
        .map(({ key, title, isOn }) => (
          <Row key={key}>
            <SwitchRow
              title={t(`setting_${key}`, {}, title)}
              value={isOn}
              onSwitch={(next) => void save(key, next)}
            />
          </Row>
        ))}
      <Row>
        <MenuRow
          title="language_settings_label"
          icon={Images.rightAngleGray}
          onPress={() => openRoute('LanguageSelectionScreen')}
        />
      </Row>
      <Row>
        <MenuRow title="rate_us" icon={Images.rightAngleGray} onPress={openStorePage} />
      </Row>
      <Fact name="version_number_settings_label" value={APP_INFO.VERSION_WITH_CODEPUSH} />
      <Fact name="country_title" value={code === 'ID' ? 'Indonesia' : 'Malaysia'} />
    </ScrollView>
  );
}

/**
 * In the list of switches the key belongs on this outermost element, not on the switch inside.
 */
const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * The name is a key that gets translated, whereas the value is shown as it stands, so version and
 * country read the same in every language.
 */
const Fact = ({ name, value }: { name: TextKey; value: string }) => (
  <View style={[styles.row, styles.fact]}>
    <AppText tKey={name} bold shrink />
    <AppText bold primaryColor>
      {value}
    </AppText>
  </View>
);

/**
 * A row has a least height and not a fixed one, so it can grow with a long label or a large system
 * font.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { paddingHorizontal: Metrics.section, paddingBottom: Metrics.doubleSection },
  heading: { paddingVertical: Metrics.section },
  row: {
    minHeight: 56,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.dividerDark,
  },
  fact: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Metrics.section },
});
