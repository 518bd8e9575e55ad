import { changePhotos } from 'App/domain/photo/changePhotos';
import type { Media } from 'App/services/records';
import { type RootState, useAppDispatch, useAppSelector } from 'App/state';
import CarActions from 'App/state/car';
import { useStore } from 'react-redux';

type PaperKind = 'carGrant' | 'roadTax' | 'ownershipBook' | 'registrationNumberCertificate';

/** One kind of papers of the listing that is being built, for a `PaperField`. */
export function useListingPapers(name: PaperKind) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const papers = useAppSelector(({ car }) => car.activeData?.[name]);
  const onChange = (changed: Media[], mode?: 'remove') => {
    // The host may have removed another paper since the upload began: the new one joins those that are left.
    const held = store.getState().car.activeData?.[name];
    dispatch(CarActions.carSet({ [name]: changePhotos(held, changed, mode) }));
  };
  return { papers, onChange };
}
