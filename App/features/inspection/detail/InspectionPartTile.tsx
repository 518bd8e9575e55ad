import { useT } from 'App/base/translations/Translator';
import type { CarPart } from 'App/services/records';
import { AppText } from 'App/ui/AppText';
import { PictureView } from 'App/ui/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { StyleSheet, View } from 'react-native';
import { partKey } from '../carParts';

const camelCase = (slug: string) => slug.replace(/-(.)/g, (_, letter: string) => letter.toUpperCase());

const pictureOf = (slug: string): Picture | undefined =>
  slug.includes('-rim-') ? Images.rim : (Images as Record<string, Picture>)[camelCase(slug)];

/** To look at: the guest has marked it, or not. */
export function InspectionPartTile({ part, isDamaged }: { part: CarPart; isDamaged: boolean }) {
  const t = useT();
  const name = t(partKey(part.slug), {}, part.label);
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={isDamaged ? t('damaged_part_label', { value: name.replace('\n', ' ') }) : undefined}
      style={[styles.tile, isDamaged && styles.damaged]}
    >
      <PictureView picture={pictureOf(part.slug)} size={44} />
      <AppText caption centered>
        {name}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    // Three in a row, whatever the width.
    flexBasis: '30%',
    flexGrow: 1,
    maxWidth: '32%',
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    backgroundColor: Colors.lightGreyLighter,
  },
  damaged: { borderColor: Colors.statusWarning, backgroundColor: Colors.highlightWarning },
});
