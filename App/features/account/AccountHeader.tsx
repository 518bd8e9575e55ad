import { useT } from 'App/base/translations/Translator';
import { Avatar } from 'App/domain/person/Avatar';
import { openRoute } from 'App/navigation/openRoute';
import type { User } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

const NAME_HEIGHT = 24;

export function AccountHeader({ user }: { user: User | null }) {
  const t = useT();
  const name = [user?.firstName, user?.lastName].filter(Boolean).join(' ');
  return (
    <GradientView>
      <Tappable onPress={() => openRoute('AccountEditScreen')} style={styles.header}>
        {user?.picture ? (
          <Avatar image={user.picture} customStyle={styles.photo} imageContainer={styles.ring} />
        ) : (
          <View style={[styles.photo, styles.ring, styles.noPhoto]}>
            <PictureView picture={Images.imagePlaceholder} size={50} />
          </View>
        )}
        <AppText bold subheader white centered numberOfLines={2} lh={NAME_HEIGHT} style={styles.name}>
          {name}
        </AppText>
        <AppText tKey="view_and_edit_profile_btn" white />
      </Tappable>
      <Tappable
        reach={30}
        accessibilityLabel={t('notifications_label')}
        onPress={() => openRoute('NotificationScreen', { notifications: user?.notifications })}
        style={styles.bell}
      >
        <PictureView picture={Images.notification} />
      </Tappable>
    </GradientView>
  );
}

/** How far the card below reaches up into the header. */
export const CARD_OVERLAP = 36;

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    paddingTop: Metrics.section,
    paddingBottom: CARD_OVERLAP + Metrics.section,
    paddingHorizontal: Metrics.doubleSection,
  },
  photo: { width: 100, height: 100, borderRadius: 50 },
  ring: { width: 100, height: 100, borderRadius: 50, borderWidth: 2, borderColor: Colors.snow },
  noPhoto: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lightGreyLighter },
  name: { maxWidth: '100%', minHeight: NAME_HEIGHT, marginTop: Metrics.halfSection },
  bell: { position: 'absolute', top: Metrics.section, right: Metrics.section },
});
