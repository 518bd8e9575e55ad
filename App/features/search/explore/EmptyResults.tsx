import { useCountry } from 'App/context/country';
import { useSubmit } from 'App/requests/useSubmit';
import { api } from 'App/services/api';
import { useAppSelector } from 'App/state';
import { Button } from 'App/ui/buttons/Button';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Metrics } from 'App/ui/theme/Metrics';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { emptyResult } from './emptyResult';

interface EmptyResultsProps {
  isForcedCity: boolean;
  isNarrowed: boolean;
  onExploreCities: () => void;
}

export function EmptyResults({ isForcedCity, isNarrowed, onExploreCities }: EmptyResultsProps) {
  const position = useAppSelector(({ location }) => location.location);
  const country = useCountry().checkLocationInCountry(position);
  const { picture, title, text, offersCities, offersNotice } = emptyResult({
    ...{ position, country, isForcedCity, isNarrowed },
  });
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

/** Asks to be told when there are cars here. */
function NoticeButton({ lat, lng }: { lat: number; lng: number }) {
  const [isNoted, setNoted] = useState(false);
  const { submit } = useSubmit({
    send: () => api.notifyPlaces({ lat, lng }),
    onDone: ({ data }) => {
      setNoted(true);
      showFlashMessage(data, 'success');
    },
  });
  return (
    <Button
      title="notify me"
      primaryReversed={!isNoted}
      disabled={isNoted}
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
