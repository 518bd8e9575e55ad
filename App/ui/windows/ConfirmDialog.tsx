/*
 * Shows a question in a centred modal box, or, once `success` is set, a picture and text in its
 * place. `ConfirmDialog` holds no state: the owner moves it from question to loading to success
 * through the props and hides it through `visible`. The same props pass through `Question` down to
 * `ConfirmDialogButtons`, so button options are given on the dialog itself. `hideModal` serves the
 * modal, the button shown while waiting and, by default, the secondary button.
 */
import type { KnownKey, TextKey } from 'App/base/translations/en';
import { useT } from 'App/base/translations/Translator';
import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Button } from '../buttons/Button';
import { LoadingIndicator } from '../pages/LoadingIndicator';
import { ScrollingContent } from '../pages/ScrollingContent';
import { PictureView } from '../photos/Picture';
import { AppText } from '../text/AppText';
import { Colors } from '../theme/Colors';
import type { Picture } from '../theme/images/picture';
import { Metrics } from '../theme/Metrics';
import { ConfirmDialogButtons, type ConfirmDialogButtonsProps } from './ConfirmDialogButtons';
import { Modal } from './Modal';

/** Title and subtitle are translation keys, or the texts themselves. */
interface ConfirmDialogProps<Title extends string = string, Subtitle extends string = string>
  extends ConfirmDialogButtonsProps {
  visible?: boolean;
  title?: KnownKey<Title>;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Set centred below the title, whereas `content` is not centred and takes a style of its own.
   */
  subtitle?: KnownKey<Subtitle>;
  content?: TextKey;
  contentStyle?: StyleProp<TextStyle>;
  imageSample?: Picture;
  imageSampleStyle?: StyleProp<ImageStyle>;
  /** A spinner in place of the buttons. */
  loading?: boolean;
  /** Adds a button below the spinner that hides the dialog, for whoever does not want to wait. */
  canLeave?: boolean;
  /** Shows nothing but the success picture and text. */
  success?: boolean;
  successImage?: Picture;
  successText?: TextKey;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the full width that the box has otherwise. 0 counts as not given.
   */
  width?: number;
}

/**
 * The type parameters capture the literal texts passed in, so that `KnownKey` can check them at
 * compile time.
 */
export function ConfirmDialog<Title extends string, Subtitle extends string>(
  props: ConfirmDialogProps<Title, Subtitle>,
) {
  const { visible = false, hideModal, success, successText, title, containerStyle, width } = props;
  const t = useT();
  // The label for screen readers follows what is on view: the success text after success, the
  // title before. With neither, the modal gets no label.
  const about: string | undefined = success ? successText : title;
  return (
    <Modal
      visible={visible}
      hideModal={hideModal}
      label={about && t(about)}
      areaStyle={[styles.area, containerStyle]}
      panelStyle={[styles.box, width ? { width } : null]}
    >
      {success ? <Success {...props} /> : <Question {...props} />}
    </Modal>
  );
}

/**
 * Picture and text are each optional. There is no button here, so the owner has to hide the dialog
 * or let `hideModal` do it.
 */
function Success({ successImage, successText }: ConfirmDialogProps) {
  return (
    <View style={styles.success}>
      {successImage && <PictureView picture={successImage} size={120} />}
      {successText ? <AppText tKey={successText} display bold fw500 primaryColor centered /> : null}
    </View>
  );
}

/**
 * The buttons lie outside `ScrollingContent`, so a long text scrolls while they stay in place.
 * While loading they are not rendered at all, which keeps the question from being confirmed a
 * second time. `canLeave` has an effect only then, and leaving calls `hideModal` without
 * cancelling anything.
 */
function Question(props: ConfirmDialogProps) {
  const { title, subtitle, content, imageSample, loading, canLeave, hideModal } = props;
  return (
    <>
      <ScrollingContent>
        {title ? (
          <AppText
            tKey={title}
            accessibilityRole="header"
            title
            primaryColor
            fw500
            centered
            style={props.titleStyle}
          />
        ) : null}
        {subtitle ? <AppText tKey={subtitle} centered lh={19} style={styles.text} /> : null}
        {content ? <AppText tKey={content} lh={19} style={[styles.text, props.contentStyle]} /> : null}
        {imageSample && (
          <PictureView
            picture={imageSample}
            width="100%"
            height={200}
            style={[styles.sample, props.imageSampleStyle]}
          />
        )}
      </ScrollingContent>
      {loading ? (
        <>
          <LoadingIndicator type="small" style={styles.loading} />
          {canLeave && <Button small transparent title="not_now_btn" onPress={hideModal} />}
        </>
      ) : (
        <ConfirmDialogButtons {...props} />
      )}
    </>
  );
}

/**
 * `flexShrink` lets the box give way when its content is taller than the window, leaving the
 * scrolling part to take up the rest. `loading` has the same least height, 36, and top margin as
 * the row with the main button, so the box changes little when the spinner takes its place.
 */
const styles = StyleSheet.create({
  area: { justifyContent: 'center', alignItems: 'center', padding: Metrics.section },
  box: {
    flexShrink: 1,
    width: '100%',
    padding: Metrics.section,
    backgroundColor: Colors.snow,
    borderRadius: Metrics.borderRadius,
  },
  success: { alignItems: 'center', gap: Metrics.section },
  text: { marginTop: 6 },
  sample: { alignSelf: 'center', marginTop: Metrics.section },
  loading: { flex: 0, minHeight: 36, marginTop: Metrics.section },
});
