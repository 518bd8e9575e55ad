/*
 * Shows the member's picture, or a placeholder icon on a grey disc when there is none. Null,
 * undefined and an empty string all count as none.
 */
import { Avatar } from 'App/domain/person/Avatar';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';

/** The member's own picture, large and in a white ring. */
export const MemberPhoto = ({ picture }: { picture: string | null | undefined }) =>
  picture ? (
    <Avatar image={picture} customStyle={styles.photo} imageContainer={styles.ring} />
  ) : (
    <View style={[styles.photo, styles.ring, styles.noPhoto]}>
      <PictureView picture={Images.imagePlaceholder} size={50} />
    </View>
  );

/**
 * The radius of 50 is half the side of 100, which makes the circle, so change them together. Photo
 * and placeholder share the size and do not shift the page when one replaces the other.
 */
const styles = StyleSheet.create({
  photo: { width: 100, height: 100, borderRadius: 50 },
  ring: { width: 100, height: 100, borderRadius: 50, borderWidth: 2, borderColor: Colors.snow },
  noPhoto: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lightGreyLighter },
});
