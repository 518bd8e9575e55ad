import { APP_INFO } from 'App/base/appInfo';
import { compare } from 'App/base/compareVersions';
import { getNewestVersion } from 'App/context/openStorePage';
import { PendingPaymentBanner } from 'App/domain/payment/PendingPaymentBanner';
import { openRoute } from 'App/navigation/openRoute';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import { useAppDispatch, useAppSelector } from 'App/state';
import ReservationActions from 'App/state/reservation';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { animateClosing, BannerCard } from './BannerCard';

/** Shows one banner at most: an open payment, or else waiting guests, or else a new version of the app. */
export function ExploreBanner() {
  return (
    <PendingPaymentBanner
      style={styles.payment}
      otherwise={<PendingBanner otherwise={<VersionBanner />} />}
    />
  );
}

/** Milliseconds, so that the requests for the cars are sent first. */
const COUNT_DELAY = 300;

/** Asks whether guests wait for the member's answer, and stores that for the next visit. */
function useRequestCount() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const count = async () => {
      const { ok, data } = await api.getRequestsCounts();
      if (!ok) return;
      const isWaiting = data.bookingRequestCount > 0 || data.availabilityRequestCount > 0;
      dispatch(ReservationActions.reservationPendingSet(isWaiting));
    };
    const timer = setTimeout(() => void count(), COUNT_DELAY);
    return () => clearTimeout(timer);
  }, []);
}

/**
 * Tells hosts that guests wait for their answer. Shows what the last visit has found out, so that no banner appears while the
 * member is already looking at the cars.
 */
function PendingBanner({ otherwise }: { otherwise?: ReactNode }) {
  const isPending = useAppSelector(({ reservation }) => reservation.pending);
  const [isOpen, setOpen] = useState(isPending);
  useRequestCount();

  const close = () => {
    animateClosing();
    setOpen(false);
  };
  const respond = () => {
    logEvent({ key: 'request_respond_now' }, ['firebase']);
    streamEvent({ data: { type: 'request_respond_now', screen: 'PendingBanner' } });
    close();
    openRoute('OverviewScreen', { tab: 'new' });
  };
  if (!isOpen || !isPending) return otherwise;
  return (
    <BannerCard
      picture={Images.earnings}
      text="pending_banner_losing_earning"
      button="pending_banner_respond_btn"
      onPress={respond}
      onClose={close}
    />
  );
}

/** Offers a newer version of the app. Once closed, the banner stays away until the search is opened anew. */
function VersionBanner() {
  const latest = useAppSelector(({ setting }) => setting.list?.latestAppVersion);
  const [closedVersion, setClosedVersion] = useState<string>();
  if (latest === closedVersion || !compare(latest, APP_INFO.VERSION, '>')) return null;
  const close = () => {
    animateClosing();
    setClosedVersion(latest);
  };
  return (
    <BannerCard
      picture={Images.update}
      text="version_banner_title"
      button="version_banner_update_btn"
      onPress={getNewestVersion}
      onClose={close}
    />
  );
}

const styles = StyleSheet.create({
  payment: { width: 'auto', marginHorizontal: Metrics.section, marginBottom: Metrics.section },
});
