import { APP_INFO } from 'App/base/appInfo';
import { useAppSelector } from 'App/state';
import { AppText } from 'App/ui/AppText';
import { BottomModal } from 'App/ui/BottomModal';
import { PictureView } from 'App/ui/Picture';
import { Tappable } from 'App/ui/Tappable';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { openStorePage } from './openStorePage';
import { useUpdateRequired } from './useUpdateRequired';

/** Holds members of a version that the back end no longer serves. */
export function UpdateRequiredModal() {
  const isRequired = useUpdateRequired();
  const latest = useAppSelector(({ setting }) => setting.list?.latestAppVersion);
  return (
    <BottomModal visible={isRequired} centered accessibilityLabel="Update required">
      <PictureView picture={Images.versionModal} width="100%" height={200} fit="cover" />
      <View style={styles.texts}>
        <AppText accessibilityRole="header" title primaryColor bold centered>
          Update required
        </AppText>
        <AppText centered lh={20}>
          Looks like you have an older version of the app. Please update for the app to work properly.
        </AppText>
        <AppText bold centered>
          Your current version: {APP_INFO.VERSION}
        </AppText>
      </View>
      <Tappable onPress={openStorePage} style={styles.button}>
        <AppText bold primaryColor centered>
          UPDATE TO {latest || 'NEW VERSION'}
        </AppText>
      </Tappable>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 12, paddingTop: Metrics.space, paddingHorizontal: Metrics.section },
  button: { minHeight: 56, justifyContent: 'center', padding: Metrics.section },
});
