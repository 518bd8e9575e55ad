/*
 * Shows a modal with the installed version and a button towards the newest one, for as long as an
 * update is required. The requirement comes from a hook and the newest version's number from the
 * settings in the store, so the two may arrive independently. Pressing the button changes no state
 * here.
 */
import { APP_INFO } from 'App/base/appInfo';
import { useT } from 'App/base/translations/Translator';
import { getNewestVersion } from 'App/context/openStorePage';
import { useUpdateRequired } from 'App/context/useUpdateRequired';
import { useAppSelector } from 'App/state';
import { Tappable } from 'App/ui/buttons/Tappable';
import { ScrollingContent } from 'App/ui/pages/ScrollingContent';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { StyleSheet, View } from 'react-native';

/** Covers the app when the back end no longer serves its version: it leads to the store, and can't be closed. */
export function UpdateRequiredModal() {
  // The modal's visibility hangs on this value alone; no handler for closing is passed to it.
  const isRequired = useUpdateRequired();
  const t = useT();
  // Undefined until the settings are in the store. The button then falls back to the translated
  // 'new_version', as it does for an empty string: with '5.2.0' it names that number, with '' or
  // undefined the general words.
  const latest = useAppSelector(({ setting }) => setting.list?.latestAppVersion);
  return (
    <BottomModal visible={isRequired} centered accessibilityLabel={t('update_required_title')}>
      <ScrollingContent>
        <PictureView picture={Images.versionModal} width="100%" height={200} fit="cover" />
        <View style={styles.texts}>
          <AppText tKey="update_required_title" accessibilityRole="header" title primaryColor bold centered />
          <AppText tKey="update_required_text" centered lh={20} />
          <AppText tKey="update_required_version" value={{ value: APP_INFO.VERSION }} bold centered />
        </View>
      </ScrollingContent>
      <Tappable onPress={getNewestVersion} style={styles.button}>
        <AppText
          tKey="update_required_btn"
          value={{ value: latest || t('new_version') }}
          bold
          primaryColor
          centered
        />
      </Tappable>
    </BottomModal>
  );
}

/**
 * The button lies outside the scrolling content, so it does not scroll away with the picture and
 * the texts on a low screen.
 */
const styles = StyleSheet.create({
  texts: { gap: 12, paddingTop: Metrics.space, paddingHorizontal: Metrics.section },
  button: { minHeight: 56, justifyContent: 'center', padding: Metrics.section },
});
