import { initSupportChat } from 'App/context/supportChat';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { LiveChatButton } from 'App/ui/buttons/LiveChatButton';
import { FormButton } from 'App/ui/forms/FormButton';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { OwnListingParams } from '../params';
import { useOwnListing } from '../useOwnListing';

/** Says why the operator has turned a listing down. */
export default function CarRejectedScreen({ route: { params } }: ScreenProps<OwnListingParams>) {
  const fields = useOwnListing(params.uuid)?.listingApprovalFieldsStatus ?? [];
  const { top, bottom } = useSafeAreaInsets();
  const goBack = useGoBack();
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + Metrics.section }]}>
      <HeaderBar leftIcon={goBack && Images.leftArrow} leftAction={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.titles}>
          <AppText tKey="car_rejected_title" accessibilityRole="header" bold title primaryColor />
          <AppText tKey="car_rejected_reasons" />
        </View>
        {fields
          .filter(({ status }) => status === 'rejected')
          .map(({ slug, name, comment }) => (
            <View key={slug} style={styles.field}>
              <AppText bold>{name}</AppText>
              <AppText error lh={19}>
                {comment}
              </AppText>
            </View>
          ))}
      </ScrollView>
      <View style={styles.end}>
        <LiveChatButton tKey="kyc_need_help" onPress={() => initSupportChat()} containerStyle={styles.chat} />
        <FormButton
          title="make_changes_btn"
          onPress={() => openRoute('CarRejectedSubmissionScreen', params)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { gap: Metrics.section, padding: Metrics.doubleSection, paddingTop: Metrics.section },
  titles: { gap: Metrics.halfSection },
  field: { gap: 4 },
  end: { gap: Metrics.section, paddingHorizontal: Metrics.doubleSection },
  chat: { alignSelf: 'flex-end' },
});
