import { useT } from 'App/base/translations/Translator';
import { Button } from 'App/ui/buttons/Button';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { StyleSheet, View } from 'react-native';

interface UpdatedTermsModalProps {
  consentVisible: boolean;
  onPress: () => void;
}

/** Stays until its button is pressed. */
export function UpdatedTermsModal({ consentVisible, onPress }: UpdatedTermsModalProps) {
  const title = useT()('updated_terms');
  return (
    <BottomModal centered visible={consentVisible} accessibilityLabel={title}>
      <View style={styles.content}>
        <PictureView picture={Images.consentForm} width={scale(170)} height={scale(140)} />
        <AppText accessibilityRole="header" display bold primaryColor centered>
          {title}
        </AppText>
        <AppText tKey="updated_terms_description" centered lh={20} />
        <Button small title="Continue" onPress={onPress} buttonStyles={styles.button} />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Metrics.section, padding: Metrics.section * 1.5 },
  button: { paddingHorizontal: Metrics.doubleSection },
});
