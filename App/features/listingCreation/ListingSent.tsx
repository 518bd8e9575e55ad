import { useT } from 'App/base/translations/Translator';
import { useCountry } from 'App/context/country';
import { openRoute } from 'App/navigation/openRoute';
import type { ChangedListing } from 'App/services/records';
import { type RootState, useAppDispatch } from 'App/state';
import CarActions from 'App/state/car';
import { FormButton } from 'App/ui/forms/FormButton';
import { GradientView } from 'App/ui/pages/GradientView';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { scale } from 'App/ui/theme/scale';
import { Modal } from 'App/ui/windows/Modal';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';

/** Milliseconds. The preview is still in view while the next page slides in, and must not empty itself. */
const UNTIL_GONE = 2000;

/** Covers the preview once the listing is handed in, and leads on: to the order of a tracker, or to the host's cars. */
export function ListingSent({ listing }: { listing?: ChangedListing }) {
  const t = useT();
  const { code } = useCountry();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [isClosed, setClosed] = useState(false);

  const leave = () => {
    setClosed(true);
    setTimeout(() => {
      // The host may have begun to list another car by then.
      if (store.getState().car.uuid === listing?.uuid) dispatch(CarActions.carReset());
    }, UNTIL_GONE);
    // Closes the finished steps: the way back must not lead to a preview that can be sent again.
    openRoute('OverviewScreen');
    openRoute('HostCarsScreen');
    if (listing?.id !== undefined && listing.trackingDevice && code !== 'ID')
      openRoute('StepFiveStack', { listings: [listing.id], type: 'listing' });
  };
  return (
    <Modal
      visible={listing !== undefined && !isClosed}
      isFirm
      label={t('your_listing_is_submitted')}
      panelStyle={styles.page}
    >
      <GradientView style={styles.ground}>
        <PictureView picture={Images.sent} width={240} height={200} />
        <AppText tKey="your_listing_is_submitted" accessibilityRole="header" white title semiBold centered />
        <AppText tKey="listing_request_received" white centered lh={21} style={styles.text} />
        <FormButton title="got_it_btn" onPress={leave} style={styles.button} />
      </GradientView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Metrics.section },
  text: { width: scale(300) },
  button: { width: scale(300), marginTop: Metrics.section },
});
