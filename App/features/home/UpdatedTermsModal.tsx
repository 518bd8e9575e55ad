/*
 * Finds out whether a member has to agree to changed terms, and holds the window that says so. The
 * hook loads the member's consents, reads the stored mark and lets lacksConsent decide from both.
 * It doesn't open the window itself: the caller gets isAsking and can join it with conditions of
 * its own.
 */
import { useT } from 'App/base/translations/Translator';
import { lacksConsent, readConsentMark } from 'App/features/signup/consents';
import { useLoaded } from 'App/requests/useLoaded';
import { api } from 'App/services/api';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { ScrollingContent } from 'App/ui/pages/ScrollingContent';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Whether the member still has to agree to changed terms. Asked once after each start and sign-in. */
export function useConsentPrompt() {
  const member = useAppSelector(({ user }) => user.info?.uuid);
  const { data } = useLoaded(api.getUserConsent, member ?? null);
  const [isAsking, setAsking] = useState(false);

  // Reading the mark takes time. If the data changes or the page unmounts meanwhile, the cleanup
  // clears isCurrent, and the late answer can't open the window on behalf of earlier data. The
  // effect only ever turns asking on; turning it off is left to stopAsking.
  useEffect(() => {
    if (!data || !member) return;
    let isCurrent = true;
    readConsentMark().then((mark) => {
      if (isCurrent && lacksConsent(data, member, mark)) setAsking(true);
    });
    return () => {
      isCurrent = false;
    };
  }, [data]);

  return { isAsking, stopAsking: () => setAsking(false) };
}

interface UpdatedTermsModalProps {
  consentVisible: boolean;
  onPress: () => void;
}

/** Only its button closes the window. */
export function UpdatedTermsModal({ consentVisible, onPress }: UpdatedTermsModalProps) {
  // Translated here because the same string serves as the heading and as the window's name for
  // screen readers.
  const title = useT()('updated_terms');
  // The button is outside the scrolling part, so it keeps its place when the text is too long for
  // the window.
  return (
    <BottomModal centered visible={consentVisible} accessibilityLabel={title} contentStyle={styles.panel}>
      <ScrollingContent>
        <View style={styles.content}>
          <PictureView picture={Images.consentForm} width={scale(170)} height={scale(140)} />
          <AppText accessibilityRole="header" display bold primaryColor centered>
            {title}
          </AppText>
          <AppText tKey="updated_terms_description" centered lh={20} />
        </View>
      </ScrollingContent>
      <Button small title="Continue" onPress={onPress} buttonStyles={styles.button} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  panel: { gap: Metrics.section, padding: Metrics.section * 1.5 },
  content: { alignItems: 'center', gap: Metrics.section },
  button: { alignSelf: 'center', paddingHorizontal: Metrics.doubleSection },
});
