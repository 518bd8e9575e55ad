import { Tappable } from 'App/ui/buttons/Tappable';
import { CodeFailure, LoadFailure } from 'App/ui/pages/LoadFailure';
import { useGoBack } from 'App/ui/pages/useGoBack';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images/firstPage';
import { Metrics } from 'App/ui/theme/Metrics';
import { Component, createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** A screen's code could not be loaded. */
export class MissingCode extends Error {}

interface Drawing {
  /** Called when a screen could not be drawn. */
  onFailure: () => void;
  /** Draws all screens again, from fresh data. */
  drawAnew: () => void;
}

/** The shell gives these: stored data may be the reason, and then trying the one screen again would not help. */
export const DrawingContext = createContext<Drawing | null>(null);

interface ErrorCatcherProps {
  onError: (error: Error) => void;
  instead: (error: Error, retry: () => void) => ReactNode;
  children: ReactNode;
}

class ErrorCatcher extends Component<ErrorCatcherProps, { error: Error | null }> {
  override state = { error: null };

  static getDerivedStateFromError(error: Error) {
    return { error };
  }

  override componentDidCatch(error: Error) {
    this.props.onError(error);
  }

  retry = () => this.setState({ error: null });

  override render() {
    const { error } = this.state;
    return error ? this.props.instead(error, this.retry) : this.props.children;
  }
}

/** For screens that draw their own header, and have failed before. With a word, as the arrow may not load either. */
function BackBar() {
  const goBack = useGoBack();
  const { top } = useSafeAreaInsets();
  if (!goBack) return null;
  return (
    <Tappable reach={10} onPress={goBack} style={[styles.back, { marginTop: top }]}>
      <PictureView picture={Images.leftArrow} />
      <AppText tKey="back_label" bold />
    </Tappable>
  );
}

interface ScreenBoundaryProps {
  /** The navigator draws no header for this screen. */
  isBare?: boolean;
  children: ReactNode;
}

/** Shows a failure in place of a screen that can't be drawn. What is around the screen, such as the tab bar, stays. */
export function ScreenBoundary({ isBare = false, children }: ScreenBoundaryProps) {
  const drawing = useContext(DrawingContext);
  return (
    <ErrorCatcher
      onError={(error) => {
        if (!(error instanceof MissingCode)) drawing?.onFailure();
      }}
      instead={(error, retry) => (
        <View style={styles.page}>
          {isBare && <BackBar />}
          {error instanceof MissingCode ? (
            <CodeFailure onRetry={retry} />
          ) : (
            <LoadFailure
              picture={Images.fbError}
              text="server_error"
              onRetry={drawing ? drawing.drawAnew : retry}
            />
          )}
        </View>
      )}
    >
      {children}
    </ErrorCatcher>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  back: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 10,
    minHeight: Metrics.header,
    marginHorizontal: Metrics.section,
  },
});
