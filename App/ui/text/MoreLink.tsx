import { StyleSheet } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { Metrics } from '../theme/Metrics';
import { AppText } from './AppText';

interface MoreLinkProps {
  tKey: string;
  count?: number;
  /** For what unfolds in its place. */
  isOpen?: boolean;
  onPress: () => void;
}

/** Leads to the rest of what a section shows only in part. */
export const MoreLink = ({ tKey, count, isOpen, onPress }: MoreLinkProps) => (
  <Tappable reach={14} aria-expanded={isOpen} onPress={onPress} style={styles.link}>
    <AppText tKey={tKey} value={{ value: count }} caption bold primaryColor />
  </Tappable>
);

const styles = StyleSheet.create({ link: { alignSelf: 'flex-end', marginTop: Metrics.halfSection } });
