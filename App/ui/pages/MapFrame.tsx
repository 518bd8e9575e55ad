/*
 * Wraps the map in three states: loading, ready and failed. The map is mounted while loading,
 * because it has to report by itself that it is ready or has failed; the spinner merely lies on
 * top. A failure replaces the map with a message, whose button normally leads back to loading with
 * a new map.
 */
import { settings } from 'App/base/settings';
import { MapView } from 'App/platform/map';
import type { MapViewProps } from 'App/platform/map/types';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import { useMissingCode } from './LoadFailure';
import { LoadingIndicator } from './LoadingIndicator';

/** The app's map, with a spinner while it loads, and a button to try again where that fails. Fills its parent. */
export function MapFrame({ onReady, ...map }: Omit<MapViewProps, 'mapStyle' | 'onFailure'>) {
  // Serves as the map's `key`: another number makes React mount a new map rather than go on with
  // an old one.
  const [attempt, setAttempt] = useState(1);
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const tryAgain = () => {
    setAttempt(attempt + 1);
    setState('loading');
  };
  return (
    <View style={[StyleSheet.absoluteFill, styles.ground]}>
      {state === 'failed' ? (
        <MapFailure onRetry={tryAgain} />
      ) : (
        <MapView
          key={attempt}
          {...map}
          mapStyle={settings.MAP_STYLE_URL}
          onReady={() => {
            // The frame listens first, then tells the caller. `onReady` is taken out of the other
            // props for this, so that both get to know.
            setState('ready');
            onReady?.();
          }}
          onFailure={() => setState('failed')}
        />
      )}
      {state === 'loading' && (
        <View style={[StyleSheet.absoluteFill, styles.spinner]}>
          <LoadingIndicator />
        </View>
      )}
    </View>
  );
}

function MapFailure({ onRetry }: { onRetry: () => void }) {
  // The default text stands as long as the hook names none. Once it finds that the app was
  // replaced, it gives its own text, and the button relaunches the app instead of calling
  // `onRetry`.
  const { text = 'map_failure', onPress } = useMissingCode(onRetry);
  return (
    <View accessibilityRole="alert" style={styles.failure}>
      <AppText tKey={text} centered />
      <Button title="try_again_btn" small onPress={onPress} buttonStyles={styles.button} />
    </View>
  );
}

/**
 * The spinner covers the whole map, so it must let touches through to what lies below.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: Colors.lightGreyLight },
  spinner: { pointerEvents: 'none' },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
  button: { minWidth: 140 },
});
