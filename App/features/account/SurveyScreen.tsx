/*
 * Shows a web survey about one booking in a frame that fills the screen, with a close button on
 * top of it. The address is built from the booking's reference number and the member's contact
 * details, both taken from the route's params. The survey's closing message and the close button
 * both lead to the upcoming bookings. If the page can't be loaded, an offer to retry takes its
 * place.
 */
import { settings } from 'App/base/settings';
import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { WebFrame } from 'App/platform/webFrame';
import type { User } from 'App/services/records';
import type { RootState } from 'App/state';
import { Tappable } from 'App/ui/buttons/Tappable';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface SurveyParams {
  /** The reference number of the booking that was just made. */
  refNo: string;
  /**
   * Only info is read from it, which is null when there is no member. It is what the caller passed
   * at the time, not a live view of the store.
   */
  user: RootState['user'];
}

/** The survey's page sends this message at its end. */
const SURVEY_DONE = 'complete';

/** Names the booking and the member, which the survey service stores with the answers. */
function surveyAddress(refNo: string, member: User | null): string {
  // Missing details become empty strings, because URLSearchParams would write undefined out as a
  // word. Without a member the query is ref_no=R1&contact_first_name=&contact_last_name= and so
  // on.
  const about = new URLSearchParams({
    ref_no: refNo,
    contact_first_name: member?.firstName ?? '',
    contact_last_name: member?.lastName ?? '',
    contact_email: member?.email ?? '',
    contact_phone: member?.phoneNumber ?? '',
  });
  // The token is one segment of the path: without the encoding, a slash or question mark in it
  // would change the address.
  return `${settings.SURVEY_URL}/s/${encodeURIComponent(settings.SURVEY_TOKEN)}?${about}`;
}

/** Shows the survey service's page, which asks how the booking went. Anybody may close it. */
export default function SurveyScreen({ route: { params } }: ScreenProps<SurveyParams>) {
  const { top, bottom } = useSafeAreaInsets();
  const t = useT();
  // Setting this back to false mounts a new frame, which loads the survey from its start.
  const [isFailed, setFailed] = useState(false);
  // Passes the reference number along with the tab. Messages from the page other than the closing
  // one don't lead here.
  const openBookings = () => openRoute('RentScreen', { tab: 'upcoming', refNo: params.refNo });
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      {isFailed ? (
        <LoadFailure onRetry={() => setFailed(false)} />
      ) : (
        <WebFrame
          source={{ uri: surveyAddress(params.refNo, params.user.info) }}
          title={t('survey_label')}
          loadingView={<LoadingIndicator />}
          onError={() => setFailed(true)}
          onMessage={(text) => text === SURVEY_DONE && openBookings()}
        />
      )}
      <Tappable
        reach={12}
        accessibilityLabel={t('close_label')}
        onPress={openBookings}
        style={[styles.close, { top: top + 16 }]}
      >
        <PictureView picture={Images.crossWhite} size={20} />
      </Tappable>
    </View>
  );
}

/**
 * The close button is positioned absolutely and so ignores the screen's padding: that is why its
 * top adds the inset again, as in 44 + 16 = 60. A radius of half its 36 makes it a circle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  close: {
    position: 'absolute',
    right: 18,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: Colors.darkGreyDark,
  },
});
