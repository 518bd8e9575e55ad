import { Button } from 'App/ui/buttons/Button';
import { ErrorAlert } from 'App/ui/pages/Alerts';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

/** What `useLoaded` answers with. */
export interface Loadable<T> {
  data: T | null | undefined;
  isLoading: boolean;
  isFailed: boolean;
  refusal: unknown;
  load: () => void;
}

export const hasFailed = ({ isFailed, refusal }: Loadable<unknown>) => isFailed || refusal !== null;

interface LoadedPartProps<T> {
  of: Loadable<T>;
  /** Shown when the service has answered that there is nothing. */
  none: ReactNode;
  children: (data: T) => ReactNode;
}

/** A part of a page that loads, or fails, apart from the rest. It goes on showing its data while they are loaded again. */
export function LoadedPart<T>({ of, none, children }: LoadedPartProps<T>) {
  if (of.data) return children(of.data);
  if (of.isLoading) return <LoadingIndicator type="small" style={styles.loading} />;
  if (!hasFailed(of)) return none;
  return (
    <ErrorAlert section="error_fetching_data">
      <Button small outline title="try_again_btn" onPress={of.load} buttonStyles={styles.button} />
    </ErrorAlert>
  );
}

const styles = StyleSheet.create({
  loading: { flexGrow: 0, flexBasis: 80 },
  button: { alignSelf: 'flex-start', marginTop: Metrics.halfSection, paddingHorizontal: Metrics.section },
});
