import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrandSheet } from './BrandSheet';
import { spelledOut } from './filterModel';

interface BrandsRowProps {
  /** Slugs. */
  chosen: readonly string[];
  onChange: (brands: readonly string[]) => void;
}

export function BrandsRow({ chosen, onChange }: BrandsRowProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Tappable onPress={() => setOpen(true)} style={styles.row}>
        <View style={styles.texts}>
          <AppText tKey="filter_brands_title" bold />
          {chosen.length > 0 && <AppText primaryColor>{chosen.map(spelledOut).join(', ')}</AppText>}
        </View>
        <PictureView picture={Images.rightAngle} />
      </Tappable>
      <BrandSheet visible={isOpen} chosen={chosen} onChange={onChange} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  texts: { flex: 1, gap: 2 },
});
