/*
 * Draws a blurred picture with the documents that the member has handed in and a button to the
 * verification screen, where the car's details would otherwise stand. User and documents come from
 * the store, so the list follows its changes; the requests that fill it are sent by
 * useVerification, not here.
 */
import { CarDetailsStyles } from 'App/domain/car/CarDetailsStyles';
import { KycCallToAction } from 'App/domain/car/KycCallToAction';
import { openRoute, type RouteName } from 'App/navigation/openRoute';
import type { KycDocumentType } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { IconTextRow } from '../sections/IconTextRow';

/**
 * The satisfies clause demands a label for each KycDocumentType, while the wider declared type
 * lets any string be looked up and makes the result possibly undefined. That is why a row falls
 * back to an empty text.
 */
const LABELS: Partial<Record<string, string>> = {
  'selfie-ic-passport': 'Selfie',
  'ic-passport': 'Ic/Passport',
  'driver-license': 'Driver License',
} satisfies Record<KycDocumentType, string>;

/** In place of the details: what the member has handed in, and the way to finish. `returnTo` is this very screen. */
export function VerificationGate({ returnTo }: { returnTo: RouteName }) {
  const user = useAppSelector((state) => state.user);
  const documents = useAppSelector(({ kyc }) => kyc.attachments);
  // Draws nothing until the attachments are there. CarContent still holds an element as its gate
  // then, not null, so the details don't appear in the meantime.
  if (!documents) return null;
  // Incomplete documents get no row, and of the rest only a rejected one gets the cross. With
  // 'ic-passport' rejected and 'driver-license' incomplete, there is one row of the two:
  // Ic/Passport with the cross.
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
                text={LABELS[type] ?? ''}
                textStyle={styles.document}
              />
            ))}
        </View>
        <KycCallToAction
          user={user}
          onPress={() => openRoute('OnboardingKycScreen', { skipTo: returnTo })}
          btnStyle={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { paddingTop: scale(60), paddingHorizontal: Metrics.section },
  documents: { gap: 8 },
  document: { color: Colors.snow, fontSize: Fonts.size.body },
  button: { alignSelf: 'stretch' },
});
