/*
 * Draws an insurer's logo, a green outlined chip, and a row that puts logo, name and insured sum
 * side by side. The logo and the row accept a missing product, so they can be rendered before one
 * is known.
 */
import type { InsuranceProduct } from 'App/services/records/insurance';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';

/**
 * A product whose underwriter is not named exactly 'Axa' gets the Allianz logo, and so does a
 * missing one. The Axa picture is twice as wide as it is high: size 36 makes it 72 by 36.
 */
export const InsurerLogo = ({ product, size }: { product?: InsuranceProduct; size: number }) =>
  product?.underwriter.name === 'Axa' ? (
    <PictureView picture={Images.axaLogo} width={2 * size} height={size} />
  ) : (
    <PictureView picture={Images.allianzLogo} size={size} />
  );

/**
 * Without a text, or with an empty one, nothing is drawn, so no bare outline is left behind.
 */
export const Chip = ({ children }: { children: string | undefined }) =>
  children ? (
    <View style={styles.chip}>
      <AppText small bold color={Colors.green}>
        {children}
      </AppText>
    </View>
  ) : null;

interface InsurerRowProps {
  product?: InsuranceProduct;
  /**
   * Left out, the line is not shown. A sum of 0 is shown, as the row tests for undefined alone.
   */
  sumInsured?: number;
}

export const InsurerRow = ({ product, sumInsured }: InsurerRowProps) => (
  <View style={styles.row}>
    <InsurerLogo product={product} size={36} />
    <View style={styles.texts}>
      <AppText bold>{product?.underwriter.name ?? ''}</AppText>
      {sumInsured !== undefined && (
        <AppText
          tKey="insurance_sum_insured"
          value={{ value: String(sumInsured) }}
          caption
          color={Colors.green}
        />
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: Colors.green,
    borderRadius: 12,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.halfSection },
  texts: { flex: 1, gap: 2 },
});
