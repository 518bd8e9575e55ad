/*
 * Shows a banner while the shared state says that requests are pending, and otherwise renders what
 * the caller passes as `otherwise`. The flag is read from the store at once, while a fresh count
 * is asked of the service shortly after mounting and written back to the store. Closing the banner
 * is remembered only in this component, so it lasts until the next mount.
 */
import { openRoute } from 'App/navigation/openRoute';
import { logEvent, streamEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import { useAppDispatch, useAppSelector } from 'App/state';
import ReservationActions from 'App/state/reservation';
import { Images } from 'App/ui/theme/images';
import { type ReactNode, useEffect, useState } from 'react';
import { animateLeaving, BannerCard } from './BannerCard';

/** The screen's own requests go first. */
const COUNT_DELAY = 300;

function useRequestCount() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const count = async () => {
      const { ok, data } = await api.getRequestsCounts();
      if (!ok) return;
      const isWaiting = data.bookingRequestCount > 0 || data.availabilityRequestCount > 0;
      dispatch(ReservationActions.reservationPendingSet(isWaiting));
    };
    // Leaving within the 300 ms cancels the timer, so no request is sent. A count already under
    // way still reaches the store.
    const timer = setTimeout(() => void count(), COUNT_DELAY);
    return () => clearTimeout(timer);
  }, []);
}

/** Tells a host that guests wait for an answer. What is counted now shows from the next visit on. */
export function PendingBanner({ otherwise }: { otherwise?: ReactNode }) {
  const isPending = useAppSelector(({ reservation }) => reservation.pending);
  // Takes the flag as it was at mounting. A count that turns it true later leaves this false.
  const [isOpen, setOpen] = useState(isPending);
  useRequestCount();

  const close = () => {
    animateLeaving();
    setOpen(false);
  };
  const respond = () => {
    logEvent({ key: 'request_respond_now' }, ['firebase']);
    streamEvent({ data: { type: 'request_respond_now', screen: 'PendingBanner' } });
    close();
    openRoute('OverviewScreen');
  };
  // A count that finds nothing waiting hides an open banner too, as both flags must hold.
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
