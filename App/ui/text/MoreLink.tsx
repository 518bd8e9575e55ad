import type { TextKey } from 'App/base/translations/en';
import { StyleSheet } from 'react-native';
import { Tappable } from '../buttons/Tappable';
import { Metrics } from '../theme/Metrics';
import { AppText } from './AppText';

interface MoreLinkProps {
  tKey: TextKey;
  count?: number;
  /** Whether the rest is shown, where the link shows it on the same page. */
  isOpen?: boolean;
  onPress: () => void;
}

/** "Show more", below a section that shows only a part. */
export const MoreLink = ({ tKey, count, isOpen, onPress }: MoreLinkProps) => (
  <Tappable reach={14} aria-expanded={isOpen} onPress={onPress} style={styles.link}>
    <AppText tKey={tKey} value={{ value: count }} caption bold primaryColor />
  </Tappable>
);

const styles = StyleSheet.create({ link: { alignSelf: 'flex-end', marginTop: Metrics.halfSection } });
