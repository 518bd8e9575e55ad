/*
 * Fills the page when a search found no cars. The member's position, the country it lies in and
 * two flags from the caller choose one of three fixed explanations. Each explanation carries its
 * own picture and texts and says which buttons go with it: one to look at other cities, one to be
 * told when cars come near.
 */
import { useCountry } from 'App/context/country';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import type { CountryCode, Position } from 'App/services/records';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/**
 * The neutral explanation, without buttons. The two flags in each of these objects decide alone
 * what is offered, so the component needs no further cases.
 */
const NOTHING_FITS = {
  picture: Images.comingSoon,
  title: 'explore_nothing_title',
  text: 'explore_nothing_text',
  offersCities: false,
  offersNotice: false,
} as const;
const OTHER_COUNTRY = {
  picture: Images.asean,
  title: 'explore_country_title',
  text: 'explore_country_text',
  offersCities: false,
  offersNotice: true,
} as const;
const OTHER_AREA = {
  picture: Images.comingSoon,
  title: 'explore_area_title',
  text: 'explore_area_text',
  offersCities: true,
  offersNotice: true,
} as const;

interface Searched {
  /**
   * Null when the app has no position of the member.
   */
  position: Position | null;
  /** The country in which the member is, if the app serves it. */
  country: CountryCode | undefined;
  isForcedCity: boolean;
  /** Days or filters were chosen, so there may be other cars in the same place. */
  isNarrowed: boolean;
}

/** Explains why no car was found. Blames the place only if that is surely the reason. */
function explainEmptyResult({ position, country, isForcedCity, isNarrowed }: Searched) {
  // With a filter, a period, a forced city or no position, the empty list proves nothing about
  // where the member is, so the neutral text is used.
  if (isNarrowed || isForcedCity || !position) return NOTHING_FITS;
  // Reached only with a known position and an unnarrowed search. A position in a served country
  // gives OTHER_AREA, which offers both buttons; one outside gives OTHER_COUNTRY, which offers
  // only the notice, as its cities would be of no use there.
  return country ? OTHER_AREA : OTHER_COUNTRY;
}

interface EmptyResultsProps {
  isForcedCity: boolean;
  isNarrowed: boolean;
  onExploreCities: () => void;
}

export function EmptyResults({ isForcedCity, isNarrowed, onExploreCities }: EmptyResultsProps) {
  const position = useAppSelector(({ location }) => location.location);
  // Looks at where the member is, which may differ from the country chosen in the app.
  const country = useCountry().checkLocationInCountry(position);
  const { picture, title, text, offersCities, offersNotice } = explainEmptyResult({
    position,
    country,
    isForcedCity,
    isNarrowed,
  });
  // The notice needs coordinates, so the position is tested again below, although both
  // explanations that offer it already imply one.
  return (
    <ScrollView contentContainerStyle={styles.area}>
      <PictureView picture={picture} width={220} height={180} />
      <AppText tKey={title} accessibilityRole="header" bold title dark centered />
      <AppText tKey={text} centered />
      {offersCities && <Button title="explore_city" onPress={onExploreCities} buttonStyles={styles.button} />}
      {offersNotice && position && <NoticeButton {...position} />}
    </ScrollView>
  );
}

/** Asks the service for a message when there are cars near this position. */
function NoticeButton({ lat, lng }: { lat: number; lng: number }) {
  // Lives with the button: after a new mount the member can ask again.
  const [isRequested, setRequested] = useState(false);
  const { submit } = useSubmit({
    send: () => api.notifyPlaces({ lat, lng }),
    onDone: ({ data }) => {
      // Disables the button and changes its look, so that the same request isn't sent twice. The
      // service's answer is shown only if it has a text.
      setRequested(true);
      if (data) showFlashMessage(data, 'success');
    },
  });
  return (
    <Button
      title="notify me"
      primaryReversed={!isRequested}
      disabled={isRequested}
      onPress={submit}
      buttonStyles={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  area: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.section * 0.75,
    padding: Metrics.doubleSection,
  },
  button: { alignSelf: 'stretch' },
});
