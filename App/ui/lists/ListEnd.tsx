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
  /** Translation key of what did not come. */
  failure?: string;
}

/** Below the last row of a list that comes page by page. */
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
  // Always as high: a list that changes its height counts as a new one, and would ask for the same page for ever.
  area: { height: 88, alignItems: 'center', justifyContent: 'center', gap: 8 },
  button: { paddingHorizontal: Metrics.section },
});
