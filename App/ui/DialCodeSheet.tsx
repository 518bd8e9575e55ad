/*
 * Lists countries with their dial codes in a bottom sheet and hands the pressed one to `onChoose`.
 * It keeps no state, and a press does not close it: the owner has to set `visible` to false, as
 * `choose` in `PhoneNumberInput` does.
 */
import { FlatList, StyleSheet } from 'react-native';
import { AppText } from './AppText';
import { BottomModal } from './BottomModal';
import { Divider } from './Divider';
import { COUNTRY_DIAL_CODES, type DialCode } from './dialCodes';
import { Tappable } from './Tappable';
import { Metrics } from './theme/Metrics';

interface DialCodeSheetProps {
  visible: boolean;
  label: string;
  onClose: () => void;
  onChoose: (code: DialCode) => void;
}

/**
 * Rows are keyed by country `code`, not by dial code, since countries can share one: the United
 * States and Canada both have +1.
 */
export const DialCodeSheet = ({ visible, label, onClose, onChoose }: DialCodeSheetProps) => (
  <BottomModal visible={visible} hideModal={onClose} maxHeight="80%" accessibilityLabel={label}>
    <FlatList
      data={COUNTRY_DIAL_CODES}
      keyExtractor={({ code }) => code}
      ItemSeparatorComponent={Divider}
      initialNumToRender={20}
      renderItem={({ item }) => (
        <Tappable onPress={() => onChoose(item)} style={styles.option}>
          <AppText shrink>{item.name}</AppText>
          <AppText>{item.dial_code}</AppText>
        </Tappable>
      )}
    />
  </BottomModal>
);

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: Metrics.section,
  },
});
