import { FeatureChip } from 'App/domain/car/FeatureChip';
import type { PublicProfile } from 'App/services/records';
import { InputBoxStyles } from 'App/ui/forms/InputBoxStyles';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';

interface VerifiedInfoProps {
  name: string;
  items: PublicProfile['verifiedInfo'];
  /** Whether the operator has approved the member's documents. */
  isVerified: boolean;
}

/** What a member has proved to the operator. */
export const VerifiedInfo = ({ name, items, isVerified }: VerifiedInfoProps) => (
  <>
    <View style={styles.title}>
      <AppText
        tKey="kyc_provided"
        value={{ value: name }}
        accessibilityRole="header"
        bold
        title
        dark
        shrink
      />
      {isVerified && <FeatureChip icon={Images.tick} text="verified_tag" style={InputBoxStyles.wrapper} />}
    </View>
    <View style={styles.items}>
      {items.map((item) => (
        <View key={item.name} style={styles.item}>
          <PictureView picture={Images.tickbox} />
          <AppText shrink>{item.name}</AppText>
        </View>
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  items: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '50%', paddingRight: 8 },
});
