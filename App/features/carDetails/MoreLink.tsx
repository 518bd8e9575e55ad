import { AppText } from 'App/ui/AppText';
import { Tappable } from 'App/ui/Tappable';
import { CarDetailsStyles } from './CarDetailsStyles';

interface MoreLinkProps {
  tKey: string;
  count?: number;
  /** For what unfolds in its place. */
  isOpen?: boolean;
  onPress: () => void;
}

/** Leads to the rest of what a section shows only in part. */
export const MoreLink = ({ tKey, count, isOpen, onPress }: MoreLinkProps) => (
  <Tappable reach={14} aria-expanded={isOpen} onPress={onPress} style={CarDetailsStyles.viewMoreContainer}>
    <AppText tKey={tKey} value={{ value: count }} caption bold primaryColor />
  </Tappable>
);
