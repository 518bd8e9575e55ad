/*
 * Draws a quote or a policy as a card, with the car and its plate on top, then the insurer, the
 * coverage and whatever the caller adds below. The data comes in as separate optional properties,
 * so that records of different shapes can share the card. Parts that are missing leave gaps in the
 * text or are left out, and do not stop the card from being drawn.
 */
import { BookingStatusTag } from 'App/domain/booking/BookingStatusTag';
import type { InsuranceCoverage, InsuranceProduct, InsuredCar } from 'App/services/records/insurance';
import { Tappable } from 'App/ui/buttons/Tappable';
import { Card } from 'App/ui/lists/Card';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chip, InsurerRow } from './InsurerRow';

interface InsuranceCardProps {
  status: string;
  car?: InsuredCar;
  plate?: string;
  product?: InsuranceProduct;
  coverage?: InsuranceCoverage;
  sumInsured?: number;
  /** Without it, the card does nothing when it is pressed. */
  onPress?: () => void;
  /** What follows from the status. */
  children?: ReactNode;
}

/** A quote or a policy in a list. */
export function InsuranceCard(props: InsuranceCardProps) {
  const { status, car, plate, product, coverage, sumInsured, onPress, children } = props;
  // An active item carries no status tag, as that is the normal case. The car's name skips missing
  // parts, so a brand 'A' and a year 2020 without a model give 'A 2020', with no double space.
  const content = (
    <Card style={styles.card}>
      {status !== 'active' && <BookingStatusTag status={status} />}
      <View style={styles.title}>
        <AppText bold dark style={styles.name}>
          {[car?.brand, car?.model, car?.year].filter(Boolean).join(' ')}
        </AppText>
        <Plate>{plate}</Plate>
      </View>
      <InsurerRow product={product} sumInsured={sumInsured} />
      <Chip>{coverage?.name}</Chip>
      {children}
    </Card>
  );
  // Without onPress the card isn't wrapped at all, so it gives no touch feedback and isn't
  // announced as something to press.
  return onPress ? <Tappable onPress={onPress}>{content}</Tappable> : content;
}

/**
 * Draws nothing for an undefined or empty plate, so callers needn't check first.
 */
export const Plate = ({ children }: { children: string | undefined }) =>
  children ? (
    <View style={styles.plate}>
      <AppText small bold>
        {children}
      </AppText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  card: { gap: 12, padding: Metrics.section },
  title: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection },
  name: { flex: 1 },
  plate: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: Colors.lightGreyLight,
  },
});
