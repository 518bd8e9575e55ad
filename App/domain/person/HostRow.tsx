import { local } from 'App/base/time';
import type { User } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Avatar, AvatarStyles, InitialsAvatar } from './Avatar';
import { isSuperhost, useHostTrackedRate } from './hostTrackedRate';

interface HostRowProps {
  user: User;
  ownerName: string;
  /** Without a photo the row shows the initials. */
  image?: Picture | string | null;
  customStyle?: StyleProp<ViewStyle>;
  customAvatarStyle?: StyleProp<ViewStyle>;
  /** Translation key. */
  side?: 'Host' | 'Guest';
  /** Also shows when the host joined, and whether they are a superhost. */
  fromCarDetails?: boolean;
}

export function HostRow(props: HostRowProps) {
  const { user, ownerName, image, customStyle, customAvatarStyle, side = 'Host', fromCarDetails } = props;
  const superhost = isSuperhost(useHostTrackedRate(user));
  return (
    <View style={[styles.row, customStyle]}>
      <View>
        {image ? (
          <Avatar image={image} customStyle={[AvatarStyles.outlined, customAvatarStyle]} />
        ) : (
          <View style={[AvatarStyles.frame, AvatarStyles.outlined]}>
            <InitialsAvatar user={user} customStyle={styles.initials} />
          </View>
        )}
        {fromCarDetails && superhost && (
          <PictureView picture={Images.superhost} size={16} style={styles.badge} />
        )}
      </View>
      {fromCarDetails ? (
        <HostSince ownerName={ownerName} createdAt={user.createdAt} superhost={superhost} />
      ) : (
        <View style={styles.about}>
          <AppText bold caption numberOfLines={2}>
            {ownerName}
          </AppText>
          <AppText tKey={side} small lighter />
        </View>
      )}
    </View>
  );
}

interface HostSinceProps {
  ownerName: string;
  createdAt?: string;
  superhost: boolean;
}

function HostSince({ ownerName, createdAt, superhost }: HostSinceProps) {
  return (
    <View style={styles.about}>
      <AppText bold caption numberOfLines={2}>
        <AppText tKey="hosted_by" bold caption /> {ownerName}
      </AppText>
      <AppText small>
        {createdAt && (
          <AppText tKey="joined_in" value={{ value: local(createdAt).format('MMM YYYY') }} small />
        )}
        {superhost && (
          <AppText small bold>
            {' • Superhost'}
          </AppText>
        )}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  initials: { width: 40, height: 40, borderRadius: 20 },
  badge: { position: 'absolute', right: -2, bottom: -2 },
  about: { flexShrink: 1, gap: 2 },
});
