import type { TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FormScope } from '../forms/FormScope';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Images } from '../theme/images';
import { Tappable } from './Tappable';

interface LiveChatButtonProps {
  /** Without a text, the button is the picture alone. */
  tKey?: TextKey;
  onPress?: () => void;
  size?: 'big';
  containerStyle?: StyleProp<ViewStyle>;
}

export function LiveChatButton({ tKey, onPress, size, containerStyle }: LiveChatButtonProps) {
  const label = useT()('live_chat_label');
  return (
    // A scope of its own: support can be asked while the form around this button is being sent.
    <FormScope>
      <Tappable
        onPress={onPress}
        reach={10}
        accessibilityLabel={tKey ? undefined : label}
        style={[styles.row, containerStyle]}
      >
        {tKey && <AppText tKey={tKey} fwBold style={styles.label} />}
        <PictureView picture={Images.liveChatBtn} size={size === 'big' ? 80 : 24} />
      </Tappable>
    </FormScope>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { marginBottom: 3 },
});
