/*
 * Draws the gradient top of the account page: a pressable block with the member's photo and name
 * that opens the profile editor, and a bell in the corner that opens the notifications. The user
 * may be null, and the header is drawn all the same. The notifications travel as a route
 * parameter, so the next screen starts from the list this record held at the press.
 */
import { useT } from 'App/base/translations/Translator';
import { fullName } from 'App/domain/person/profileUser';
import { openRoute } from 'App/navigation/openRoute';
import type { User } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';
import { MemberPhoto } from './MemberPhoto';

/**
 * Serves as both line height and minimum height, so a name without text still takes one line.
 */
const NAME_HEIGHT = 24;

export function AccountHeader({ user }: { user: User | null }) {
  const t = useT();
  return (
    <GradientView>
      <Tappable onPress={() => openRoute('AccountEditScreen')} style={styles.header}>
        <MemberPhoto picture={user?.picture} />
        <AppText bold subheader white centered numberOfLines={2} lh={NAME_HEIGHT} style={styles.name}>
          {fullName(user)}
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

/**
 * The bottom padding is the overlap plus a normal section, so the card covers empty gradient and
 * not the text.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    paddingTop: Metrics.section,
    paddingBottom: CARD_OVERLAP + Metrics.section,
    paddingHorizontal: Metrics.doubleSection,
  },
  name: { maxWidth: '100%', minHeight: NAME_HEIGHT, marginTop: Metrics.halfSection },
  bell: { position: 'absolute', top: Metrics.section, right: Metrics.section },
});
