/*
 * Shows the number of the account to pay into, with a button that copies it and flashes how the
 * copying went. For an account at another bank it changes the label and adds a notice about
 * interbank transfers.
 */
import { useT } from 'App/base/translations/Translator';
import { copyText } from 'App/platform/sharing';
import { Tappable } from 'App/ui/buttons/Tappable';
import { ErrorAlert } from 'App/ui/pages/Alerts';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { StyleSheet, View } from 'react-native';

interface AccountNumberProps {
  /**
   * Shown and copied exactly as given, so spaces added for reading would end up in the clipboard
   * too.
   */
  accountNumber: string;
  /** The guest's bank is not the one that holds the account. */
  isCrossBanking?: boolean;
}

export function AccountNumber({ accountNumber, isCrossBanking }: AccountNumberProps) {
  const t = useT();
  // Failure is handled as the second argument of `then`, so a rejected copy ends in a message and
  // not in an unhandled rejection. That is why the press handler can drop the promise with `void`.
  const copy = () =>
    copyText(accountNumber).then(
      () => showFlashMessage(t('account_no_copied'), 'success'),
      () => showFlashMessage(t('something_went_wrong'), 'danger'),
    );
  return (
    <View style={styles.part}>
      <AppText tKey={isCrossBanking ? 'account_no' : 'virtual_account_no'} caption />
      <View style={styles.box}>
        <AppText subheader bold dark shrink>
          {accountNumber}
        </AppText>
        <Tappable reach={10} onPress={() => void copy()} accessibilityLabel={t('copy_account_no')}>
          <PictureView picture={Images.copyPrimary} />
        </Tappable>
      </View>
      {isCrossBanking && <ErrorAlert iconVisible={false} section="interbank_transfer" />}
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: Metrics.halfSection },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: Metrics.section,
    borderRadius: Metrics.borderRadius,
    backgroundColor: Colors.lightGreyLighter,
  },
});
