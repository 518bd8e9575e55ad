/*
 * Connects the place, period and filter windows to the choices of the explore screen. At most one
 * is open, as the caller passes a single value, and each closes through onClose. Places and cities
 * go through the choose functions, which also change the search, while the period is first only
 * stored and reaches the search when the picker calls back.
 */
import { useCountry } from 'App/context/country';
import { GuestDateTimePicker } from 'App/domain/period/GuestDateTimePicker';
import { LocationSearchModal } from 'App/domain/place/LocationSearchModal';
import { ExploreFilterSheet } from '../filters/ExploreFilterSheet';
import type { ExploreChoices } from './useExploreChoices';

/** The windows in which the member changes the search. */
export type SearchWindow = 'places' | 'period' | 'filters';

interface SearchWindowsProps {
  explore: ExploreChoices;
  open: SearchWindow | null;
  onClose: () => void;
}

export function SearchWindows({ explore, open, onClose }: SearchWindowsProps) {
  // Stands in while the context has no country, so that the filter sheet is given a code.
  const { code = 'MY' } = useCountry();
  const { place, city, period, setPeriod, search, change } = explore;
  // Makes a setter for one part of the period. It builds on the latest state, so when the picker
  // sets day and time in one go, the second call keeps what the first one wrote.
  const changePeriod = (part: keyof typeof period) => (value: string | null) =>
    setPeriod((now) => ({ ...now, [part]: value }));
  return (
    <>
      {open === 'places' && (
        <LocationSearchModal
          showSearchModal
          citySelection
          currentLocation
          activeLocation={place ?? city}
          selectedCity={explore.chooseCity}
          selectedLocation={(next) => {
            // Null clears the place but leaves the window open, so that another one can be picked.
            explore.choosePlace(next);
            if (next) onClose();
          }}
          setSearchModalVisibility={onClose}
        />
      )}
      {open === 'period' && (
        <GuestDateTimePicker
          {...period}
          showDateModal
          setStartDay={changePeriod('startDate')}
          setEndDay={changePeriod('endDate')}
          setStartTime={changePeriod('startTime')}
          setEndTime={changePeriod('endTime')}
          callBack={change}
          setDateModalVisibility={onClose}
        />
      )}
      <ExploreFilterSheet
        showFilterModal={open === 'filters'}
        filterData={search}
        countryCode={code}
        callBack={change}
        closeFilterModal={onClose}
      />
    </>
  );
}
