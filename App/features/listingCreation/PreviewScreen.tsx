import { useT } from 'App/base/translations/Translator';
import { useScreenView } from 'App/context/useScreenView';
import { handInListing } from 'App/domain/car/handInListing';
import { OwnCarPreview } from 'App/domain/car/OwnCarPreview';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { useIsHere } from 'App/requests/useIsHere';
import { useSubmit } from 'App/requests/useSubmit';
import { logEvent } from 'App/services/analytics';
import { api } from 'App/services/api';
import type { ChangedListing } from 'App/services/records';
import { type RootState, useAppDispatch, useAppSelector } from 'App/state';
import CarActions from 'App/state/car';
import { FormButton } from 'App/ui/forms/FormButton';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { TitledPage } from 'App/ui/pages/TitledPage';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { ListingSent } from './ListingSent';

/**
 * Saves what the host has confirmed with NEXT on a page, and then left its step without SAVE. Otherwise the preview would show
 * and hand in the values from before. If the save fails, the host is led back to the steps, and told why. False until the save is done.
 */
function useLastSave(): boolean {
  const t = useT();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isHere = useIsHere();
  const [isSaved, setSaved] = useState(() => Object.keys(store.getState().car.unsaved).length === 0);
  useEffect(() => {
    if (isSaved) return;
    const { type, uuid, unsaved } = store.getState().car;
    void dispatch(CarActions.carListingRequest({ type, uuid, content: unsaved })).then((outcome) => {
      if (outcome.kind === 'done') return setSaved(true);
      if (!isHere()) return;
      goBack();
      const description = outcome.kind === 'refused' ? outcome.refusal.message : undefined;
      showMessage({ message: t('change_not_saved'), description, type: 'danger', isForNextScreen: true });
    });
  }, []);
  return isSaved;
}

/** Sends the listing as the back end has it: what the host has only tried is no part of it. */
function useHandIn(item: ChangedListing) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { uuid } = item;
  const [sent, setSent] = useState<ChangedListing>();
  const sayFailed = (_: unknown, say: (text: string) => void) => say(t('something_went_wrong'));
  const { isSending, submit } = useSubmit({
    send: async () => {
      // The host may have changed it on another device since this one has read it.
      const read = await api.getIncomplete();
      const latest = read.ok && read.data.uuid === uuid ? read.data : item;
      return handInListing(uuid, { ...latest, isProcessing: true });
    },
    onDone: (listing) => {
      if (listing.status !== 'processing') return;
      setSent(listing);
      // Kept on the device at once: should the app be closed now, this listing must not come back as a draft.
      dispatch(CarActions.carSet({ status: listing.status }));
      logEvent({ key: 'listing_submitted', data: { uuid } }, ['firebase', 'leanplum', 'appsflyer']);
      logEvent({ key: 'listing', data: { uuid, status: 'completed' } }, ['firebase']);
    },
    onRefused: sayFailed,
    onFailed: sayFailed,
    elsewhere: { failed: 'listing_not_saved' },
  });
  return { sent, isSending, submit };
}

const NOTHING_YET: ChangedListing = { uuid: '' };

/** Shows the finished listing as guests will see it, and hands it in for the operator's check. */
export default function PreviewScreen() {
  const item = useAppSelector(({ car }) => car.item) ?? NOTHING_YET;
  const isSaved = useLastSave();
  const { sent, isSending, submit } = useHandIn(item);
  const [isAsked, setAsked] = useState(false);
  const hideQuestion = () => setAsked(false);
  useScreenView('PreviewScreen');
  if (!isSaved) {
    return (
      <TitledPage title="preview_listing_title">
        <LoadingIndicator />
      </TitledPage>
    );
  }
  if (isSending) return <LoadingIndicator />;
  return (
    <>
      <OwnCarPreview
        car={item}
        openPhotos={() => openRoute('ListingImagesScreen', { images: item.listingMedia })}
      >
        <FormButton title="submit_btn" isValid={item !== NOTHING_YET} onPress={() => setAsked(true)} />
      </OwnCarPreview>
      <ConfirmDialog
        visible={isAsked}
        title="confirm_submission"
        subtitle="confirmation_dialog"
        noBtn
        noBtnText="cancel_btn"
        btnText="yes_btn"
        onConfirmation={() => {
          hideQuestion();
          void submit();
        }}
        hideModal={hideQuestion}
      />
      <ListingSent listing={sent} />
    </>
  );
}
