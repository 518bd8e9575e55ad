import type { TextKey } from 'App/base/translations/en';
import { openRoute } from 'App/navigation/openRoute';
import type { User } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Tappable } from 'App/ui/buttons/Tappable';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { hasNoPassword } from './ProfileCard';

const editPhone = () => openRoute('AccountEditField', { key: 'mobileNumber' });

/** Members who came by a partner's link may have no password yet, and could not fill in the present one. */
const editPassword = (user: User | null) =>
  openRoute('AccountEditField', { key: hasNoPassword(user) ? 'dodi-password-change' : 'password' });

/** What only the member sees of their account, and what of it they can change. */
export function ProfileDetails({ user }: { user: User | null }) {
  // Facebook or Apple know the password of those who come from there.
  const isOwnSignIn = useAppSelector(({ auth }) => auth.socialLogin === null);
  const { email, dob, phoneCountryCode, phoneNumber } = user ?? {};
  const phone = phoneCountryCode && phoneNumber ? phoneCountryCode + phoneNumber : '';
  return (
    <View>
      <AppText tKey="profile_details_title" accessibilityRole="header" bold title dark />
      <ProfileDetailRow label="form_label_email" value={email} editable={false} />
      <ProfileDetailRow label="form_label_dob" value={dob} editable={false} />
      <ProfileDetailRow label="form_label_phone" value={phone} onPress={editPhone} />
      <ProfileDetailRow
        label="form_label_password"
        value="********"
        editable={isOwnSignIn}
        onPress={() => editPassword(user)}
      />
    </View>
  );
}

interface ProfileDetailRowProps {
  /** Translation key. */
  label: TextKey;
  value: string | null | undefined;
  editable?: boolean;
  onPress?: () => void;
}

function ProfileDetailRow({ label, value, editable = true, onPress }: ProfileDetailRowProps) {
  const texts = (
    <>
      <AppText tKey={label} caption light />
      <AppText bold primaryColor={editable} dark={!editable}>
        {value}
      </AppText>
    </>
  );
  if (!editable) return <View style={styles.row}>{texts}</View>;
  return (
    <Tappable onPress={onPress} style={styles.row}>
      {texts}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: Metrics.quarterSection,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGreyDark,
  },
});
