import type { TextKey } from 'App/base/translations/en';
import { CarDetailsStyles } from 'App/domain/car/CarDetailsStyles';
import { KycCallToAction } from 'App/domain/car/KycCallToAction';
import { openRoute, type RouteName } from 'App/navigation/openRoute';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import type { KycDocumentType } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import KycActions from 'App/state/kyc';
import UserActions from 'App/state/user';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

/** Whether the member is verified, asked anew each time that a car's page opens and, until they are, at each return. */
export function useVerification() {
  const dispatch = useAppDispatch();
  const status = useAppSelector(({ user }) => user.info?.kycStatus);
  const isRunning = useAppSelector(({ user, kyc }) => Boolean(user.fetching || kyc.fetching));
  const isVerified = status === 'approved';
  const read = () => Promise.all([dispatch(UserActions.userRequest()), dispatch(KycActions.kycGetRequest())]);
  useEffect(() => void read(), []);
  useKeepFresh(() => !isVerified && read());
  return { isRunning, isVerified, isLocked: status !== undefined && !isVerified };
}

const LABELS: Partial<Record<string, TextKey>> = {
  'selfie-ic-passport': 'Selfie',
  'ic-passport': 'IC/Passport',
  'driver-license': 'Driver License',
} satisfies Record<KycDocumentType, TextKey>;

/** Takes the place of the car's details: which documents the member has sent, and the button to send the rest. */
export function VerificationGate() {
  const ownRoute = useRoute().name as RouteName;
  const user = useAppSelector((state) => state.user);
  const documents = useAppSelector(({ kyc }) => kyc.attachments);
  if (!documents) return null;
  return (
    <View style={[CarDetailsStyles.imageBackground, styles.area]}>
      <PictureView
        picture={Images.detailsBlurred}
        width="100%"
        height="100%"
        style={StyleSheet.absoluteFill}
      />
      <View style={CarDetailsStyles.kycContainer}>
        <AppText
          tKey="car_details_complete_your_profile_to_view"
          accessibilityRole="header"
          bold
          title
          white
          centered
        />
        <View style={styles.documents}>
          {documents
            .filter(({ status }) => status !== 'incomplete')
            .map(({ type, status }) => (
              <IconTextRow
                key={type}
                icon={status === 'rejected' ? Images.crossbox : Images.tickbox}
                text={LABELS[type]}
                textStyle={styles.document}
              />
            ))}
        </View>
        <KycCallToAction
          user={user}
          onPress={() => openRoute('OnboardingKycScreen', { skipTo: ownRoute })}
          btnStyle={styles.button}
        />
      </View>
    </View>
  );
}

interface IconTextRowProps {
  icon: Picture;
  text?: TextKey;
  textStyle?: StyleProp<TextStyle>;
}

const IconTextRow = ({ icon, text, textStyle }: IconTextRowProps) => (
  <View style={styles.row}>
    <PictureView picture={icon} size={24} />
    <AppText tKey={text} style={[styles.text, textStyle]} />
  </View>
);

const styles = StyleSheet.create({
  area: { paddingTop: scale(60), paddingHorizontal: Metrics.section },
  documents: { gap: 8 },
  document: { color: Colors.snow, fontSize: Fonts.size.body },
  button: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { marginLeft: 12, fontSize: 12, color: '#777777' },
});
