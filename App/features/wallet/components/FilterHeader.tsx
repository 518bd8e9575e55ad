import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { scale } from 'App/ui/theme/scale';
import { StyleSheet, View } from 'react-native';
import { useWallet } from '../config';
import { pictures } from '../pictures';
import { palette } from '../theme';
import { WalletText } from './WalletText';

/** Texts are text keys. */
interface FilterHeaderProps {
  toggleModal: () => void;
  title: TextKey;
  clickTitle?: TextKey;
  action?: () => void;
}

/** The head of a sheet: a cross that closes it, and perhaps a link at the other end. */
export function FilterHeader({ toggleModal, title, clickTitle, action }: FilterHeaderProps) {
  const { fontColors } = useWallet();
  const label = useT()('close_label');
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <Tappable reach={12} onPress={toggleModal} accessibilityLabel={label} style={styles.cross}>
          <PictureView picture={pictures.cross} tint={fontColors.dark} />
        </Tappable>
      </View>
      <WalletText tKey={title} accessibilityRole="header" preset="sh2sb" color={fontColors.primary} />
      <View style={[styles.side, styles.end]}>
        {clickTitle && (
          <Tappable reach={12} onPress={action}>
            <WalletText tKey={clickTitle} preset="sh2sb" color={fontColors.linkColor} />
          </Tappable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: scale(8),
    paddingHorizontal: scale(20),
    borderTopLeftRadius: scale(13),
    borderTopRightRadius: scale(13),
    backgroundColor: palette.band,
  },
  /** Equally wide on both sides, so that the title stands in the middle. */
  side: { flex: 1 },
  end: { alignItems: 'flex-end' },
  cross: { alignSelf: 'flex-start' },
});
