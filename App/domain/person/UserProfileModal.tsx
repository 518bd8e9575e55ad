import { t } from 'App/base/translations/Translator';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { Modal } from 'App/ui/windows/Modal';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { ProfileContent, reviewsOf, type UserProfileProps } from './ProfileContent';
import { ProfileHeader } from './ProfileHeader';
import { fullName } from './profileUser';
import { ReviewsList } from './ReviewsList';

/** What members may know of each other. Covers the whole screen. */
export const UserProfileModal = ({ visible, ...props }: UserProfileProps & { visible: boolean }) => (
  <Modal visible={visible} hideModal={props.setVisible} label={fullName(props.user)} panelStyle={styles.page}>
    <UserProfile {...props} />
  </Modal>
);

function UserProfile(props: UserProfileProps) {
  const { user, setVisible } = props;
  const { data: profile, isFailed, refusal } = useLoaded(() => api.getUserProfile(user.uuid), user.uuid);
  const isGone = refusal !== null;

  useEffect(() => {
    if (!isGone && !isFailed) return;
    showFlashMessage(t(isGone ? 'something_went_wrong' : 'network_error'), 'danger');
    setVisible();
  }, [isGone, isFailed]);

  return (
    <>
      <View style={styles.bar}>
        <HeaderBar leftIcon={Images.crossWhite} leftAction={setVisible} />
      </View>
      <ReviewsList
        list={profile ? reviewsOf(profile, props.type) : undefined}
        header={
          <>
            <ProfileHeader user={user} since={profile?.createdAt} />
            {profile ? (
              <ProfileContent {...props} profile={profile} />
            ) : (
              <LoadingIndicator style={styles.wait} />
            )}
          </>
        }
        contentStyle={styles.content}
      />
    </>
  );
}

const { top = 0, bottom = 0 } = initialWindowMetrics?.insets ?? {};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  // The colour at the top of the gradient below, so that no edge shows.
  bar: { paddingTop: top, backgroundColor: Colors.primary },
  wait: { minHeight: 200 },
  content: { paddingBottom: bottom },
});
