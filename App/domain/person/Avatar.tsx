import type { User } from 'App/services/records';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import type { ImageStyle } from 'expo-image';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface AvatarProps {
  /** One of `Images`, or the address of a photo. */
  image: Picture | string;
  customStyle?: StyleProp<ViewStyle>;
  imageContainer?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

export function Avatar({ image, customStyle, imageContainer, imageStyle }: AvatarProps) {
  return (
    <View style={[AvatarStyles.frame, customStyle]}>
      <View style={[styles.ring, imageContainer]}>
        <PictureView
          picture={image}
          width="100%"
          height="100%"
          fit="cover"
          fallback={Images.imagePlaceholder}
          style={imageStyle}
        />
      </View>
    </View>
  );
}

interface InitialsAvatarProps {
  user: Partial<Pick<User, 'firstName' | 'lastName'>>;
  customStyle?: StyleProp<ViewStyle>;
}

const initial = (name: string | null | undefined) => [...(name ?? '')][0]?.toUpperCase() ?? '';

export function InitialsAvatar({ user, customStyle }: InitialsAvatarProps) {
  return (
    <View style={[AvatarStyles.frame, styles.disc, customStyle]}>
      <AppText bold white>
        {initial(user.firstName) + initial(user.lastName)}
      </AppText>
    </View>
  );
}

/** A member's photo, or their initials. */
export const MemberAvatar = ({ user }: { user?: Partial<User> | null }) =>
  user?.picture ? <Avatar image={user.picture} /> : <InitialsAvatar user={user ?? {}} />;

export const AvatarStyles = StyleSheet.create({
  frame: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  outlined: { borderWidth: 1, borderColor: Colors.primary },
});

const styles = StyleSheet.create({
  ring: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.lightGreyDark,
    overflow: 'hidden',
    backgroundColor: Colors.lightGreyLighter,
  },
  disc: { backgroundColor: '#A49BFE' },
});
