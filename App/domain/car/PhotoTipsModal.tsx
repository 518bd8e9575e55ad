/*
 * Fills a window with a guide to photographing a car: a header with a close button, a short
 * introduction and two strips of sample shots. The shots are constant tables, and one helper draws
 * either of them as a strip that scrolls sideways within the vertical scroll of the page. Whether
 * the window is open is the caller's state.
 */
import type { TextKey } from 'App/base/translations/en';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import type { Picture } from 'App/ui/theme/images/picture';
import { Metrics } from 'App/ui/theme/Metrics';
import { useColumnWidth } from 'App/ui/theme/scale';
import { Modal } from 'App/ui/windows/Modal';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What to show, and how. */
type Shot = readonly [label: TextKey, description: TextKey, picture: Picture];

/**
 * The order here is the order on screen. Rows may repeat their texts: the first and the third
 * share both and differ only in the picture, which is why the picture's source is part of the
 * React key.
 */
const EXTERIOR: readonly Shot[] = [
  ['shot_front_left_quarter', 'shot_left_quarter', Images.one],
  ['shot_front_left_most', 'shot_left_most', Images.two],
  ['shot_front_left_quarter', 'shot_left_quarter', Images.three],
  ['shot_front_right_most', 'shot_left_most', Images.four],
  ['shot_front', 'shot_front_hint', Images.five],
  ['shot_side', 'shot_side_hint', Images.six],
  ['shot_back', 'shot_back_hint', Images.seven],
  ['shot_back_right_quarter', 'shot_right_quarter', Images.eight],
  ['shot_back_right_most', 'shot_right_most', Images.nine],
];

/**
 * Has a strip of its own below the exterior one, so the two scroll sideways independently.
 */
const INTERIOR: readonly Shot[] = [
  ['shot_dashboard', 'shot_dashboard_hint', Images.ten],
  ['shot_front_seat', 'shot_front_seat_hint', Images.eleven],
  ['shot_back_seat', 'shot_back_seat_hint', Images.twelve],
  ['shot_boot_one', 'shot_boot_one_hint', Images.thirteen],
  ['shot_boot_two', 'shot_boot_two_hint', Images.fourteen],
];

interface PhotoTipsModalProps {
  modalVisible: boolean;
  /**
   * Called here only to close, by the header's button and by the modal. A caller that flips a flag
   * relies on the window being open at that moment.
   */
  toggleModal: () => void;
}

/** Shows how the photos of a listing are best taken. */
export function PhotoTipsModal({ modalVisible, toggleModal }: PhotoTipsModalProps) {
  // The insets pad the scrolled content and not the window. The header thus starts below the
  // status bar and the last strip can be scrolled clear of the bottom edge, while the background
  // still fills the whole window.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Modal visible={modalVisible} hideModal={toggleModal} panelStyle={styles.window}>
      <ScrollView contentContainerStyle={{ paddingTop: top, paddingBottom: bottom }}>
        <HeaderBar leftIcon={Images.iconHeaderClose} leftAction={toggleModal} />
        <View style={styles.head}>
          <AppText tKey="tips" accessibilityRole="header" bold style={styles.title} />
          <AppText tKey="photo_tips_text" caption lh={18} />
        </View>
        <Shots title="exterior_title" shots={EXTERIOR} />
        <Shots title="interior_title" shots={INTERIOR} />
      </ScrollView>
    </Modal>
  );
}

function Shots({ title, shots }: { title: TextKey; shots: readonly Shot[] }) {
  // A shot takes about 71% of the column, which leaves room for part of the next one to show that
  // the strip goes on. A column of 350 gives shots 250 wide.
  const width = useColumnWidth() / 1.4;
  return (
    <View style={styles.shots}>
      <AppText tKey={title} bold style={[styles.title, styles.heading]} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {shots.map(([label, description, picture]) => (
          <View key={label + description + String(picture.source)} style={{ width }}>
            <PictureView picture={picture} width={width} height={150} fit="cover" style={styles.picture} />
            <AppText tKey={label} bold />
            <AppText tKey={description} caption color="#777777" lh={18} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The row's side padding belongs to the scrolled content, so shots can slide right up to the edges
 * of the strip. The heading has the same inset as a margin, which lines it up with the first shot.
 */
const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: Colors.background },
  head: { gap: Metrics.halfSection, paddingHorizontal: Metrics.section },
  title: { fontSize: 18 },
  shots: { marginTop: Metrics.doubleSection },
  heading: { marginLeft: Metrics.section, marginBottom: Metrics.halfSection },
  row: { gap: 10, paddingHorizontal: Metrics.section },
  picture: { marginBottom: 6, borderRadius: 8 },
});
