import type { TextKey } from 'App/base/translations/en';
import { StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import { LoadingIndicator } from '../pages/LoadingIndicator';
import { AppText } from '../text/AppText';
import { Metrics } from '../theme/Metrics';

interface ListEndProps {
  isLoading?: boolean | null;
  isFailed?: boolean;
  hasMore: boolean;
  onRetry?: () => void;
  /** Translation key of what to say when the next rows could not be loaded. */
  failure?: TextKey;
}

/** The end of a list that is loaded page by page: a spinner, or a failure with a button to try again. */
export function ListEnd(props: ListEndProps) {
  const { isLoading, isFailed, hasMore, onRetry, failure = 'more_cars_failure' } = props;
  if (!isLoading && !hasMore) return null;
  return (
    <View style={styles.area}>
      {isLoading ? <LoadingIndicator type="small" /> : null}
      {!isLoading && isFailed ? (
        <>
          <AppText tKey={failure} accessibilityRole="alert" />
          <Button
            title="try_again_btn"
            small
            primaryReversed
            onPress={onRetry}
            buttonStyles={styles.button}
          />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // Always the same: whenever its height changes, a list asks for its next page. After a failure that would never end.
  area: { height: 88, alignItems: 'center', justifyContent: 'center', gap: 8 },
  button: { paddingHorizontal: Metrics.section },
});
