/*
 * Shows the member's referral code with buttons to copy it, open the QR page or share the link,
 * and below them the counts of invited friends. The screen requests the user record and reads the
 * referral from the store, so box, buttons and counts change together when the record arrives. The
 * country chooses only the wording and the help page. Each of the three actions logs its event
 * before it acts.
 */
import { useT } from 'App/base/translations/Translator';
import { useCountry, WEB_LINKS } from 'App/context/country';
import { useScreenView } from 'App/context/useScreenView';
import { openRoute } from 'App/navigation/openRoute';
import { showAlert } from 'App/platform/alert';
import { copyText, share } from 'App/platform/sharing';
import { useKeepFresh } from 'App/requests/useKeepFresh';
import { logEvent, streamEvent } from 'App/services/analytics';
import type { Referral } from 'App/services/records';
import { useAppDispatch, useAppSelector } from 'App/state';
import UserActions from 'App/state/user';
import { Tappable } from 'App/ui/buttons/Tappable';
import { FormButton } from 'App/ui/forms/FormButton';
import { InputBoxStyles } from 'App/ui/forms/InputBoxStyles';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ReferralCounts } from './ReferralCounts';

/**
 * Keeps the keys as literal types, so that tKey can check them as translation keys.
 */
const TEXTS = {
  ID: { subtitle: 'get_offers_after_refer', more: 'click_to_learn_how', link: WEB_LINKS.FaqAccountID },
  others: { subtitle: 'get_exciting_offers', more: 'how_it_works', link: WEB_LINKS.FaqAccount },
} as const;

/** The member's own code for friends, and how many have used it. */
export default function ReferScreen() {
  const dispatch = useAppDispatch();
  const { code } = useCountry();
  const referral = useAppSelector(({ user }) => user.info?.referral);
  // Only starts the request. The result comes back through the selector above, which is why
  // nothing waits for it here.
  const read = () => dispatch(UserActions.userRequest());
  useKeepFresh(read, { onVisit: read });
  useScreenView('ReferralScreen');
  // A country code other than "ID", or none at all, takes the common texts.
  const { subtitle, more, link } = code === 'ID' ? TEXTS.ID : TEXTS.others;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <PictureView picture={Images.referFriend} width={scale(240)} height={scale(200)} />
      <AppText tKey="shout_out_earn" accessibilityRole="header" bold headline dark centered />
      <AppText tKey={subtitle} lighter centered />
      <Invitation referral={referral} />
      <AppText tKey={more} bold primaryColor onPress={() => openRoute('WebScreen', { link })} />
      <ReferralCounts referral={referral} />
    </ScrollView>
  );
}

/** Until the member's record has come, the box is empty and the buttons rest. */
function Invitation({ referral }: { referral?: Referral }) {
  const t = useT();
  // Both are undefined without a referral. They are tested apart: the copy button needs the code,
  // the other two need the link.
  const { code, link } = referral ?? {};
  // Takes the code as an argument because the button exists only where code is known to be set,
  // which narrows its type to string. The second handler of then() turns a failed copy into a
  // message instead of an unhandled rejection.
  const copyCode = (text: string) => {
    logEvent({ key: 'copy_referral_code' }, ['leanplum']);
    copyText(text).then(
      () => showFlashMessage(t('code_copied'), 'success'),
      () => showFlashMessage(t('something_went_wrong'), 'danger'),
    );
  };
  const showQr = () => {
    logEvent({ key: 'view_qr_referral' }, ['leanplum']);
    openRoute('QRScreen', { link });
  };
  // Catches the failures of share itself, so the button can drop the promise with void.
  const shareLink = async () => {
    logEvent({ key: 'share_referral' }, ['leanplum']);
    // Not awaited, so that sharing does not wait for the event to be sent.
    void streamEvent({ data: { type: 'share_referral' } });
    try {
      const result = await share({ message: link });
      // Only a link that was copied needs a word; after other results the screen stays silent.
      if (result === 'copied') showFlashMessage(t('link_copied'), 'success');
    } catch (error) {
      // A thrown value that is no Error has no message to rely on, so the alert then shows its
      // title alone.
      showAlert(t('something_went_wrong'), error instanceof Error ? error.message : undefined);
    }
  };
  // Shared by the QR and share buttons, so both become valid at the same moment. Boolean() makes
  // an empty link count as missing.
  const look = { isValid: Boolean(link), style: styles.button, iconStyle: styles.icon };
  return (
    <View style={styles.invitation}>
      <View style={[InputBoxStyles.wrapper, styles.code]}>
        <AppText bold dark shrink>
          {code}
        </AppText>
        {code ? (
          <Tappable reach={12} accessibilityLabel={t('copy_code_label')} onPress={() => copyCode(code)}>
            <PictureView picture={Images.copy} />
          </Tappable>
        ) : null}
      </View>
      <FormButton {...look} icon={Images.qrCode} accessibilityLabel={t('qr_code_label')} onPress={showQr} />
      <FormButton
        {...look}
        icon={Images.shareDark}
        accessibilityLabel={t('share_label')}
        onPress={() => void shareLink()}
      />
    </View>
  );
}

/**
 * Height of the code box and both sides of the buttons, which keeps the row level.
 */
const SIDE = 48;

/**
 * Only the code box has flex: 1, so it takes the width that two buttons of 48 and the gaps leave
 * over.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { alignItems: 'center', gap: Metrics.section, padding: Metrics.section },
  invitation: { flexDirection: 'row', alignSelf: 'stretch', gap: Metrics.halfSection },
  code: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Metrics.halfSection,
    height: SIDE,
    paddingHorizontal: 12,
  },
  button: { width: SIDE, height: SIDE },
  icon: { left: 11, top: 11 },
});
