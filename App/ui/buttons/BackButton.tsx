/*
 * Draws an arrow that runs the function from `useGoBack`, dark or white to suit what lies behind
 * it.
 */
import { useT } from 'App/base/translations/Translator';
import { StyleSheet } from 'react-native';
import { useGoBack } from '../pages/useGoBack';
import { PictureView } from '../photos/Picture';
import { Images } from '../theme/images/firstPage';
import { Metrics } from '../theme/Metrics';
import { Tappable } from './Tappable';

/** Draws nothing where there is no screen to go back to. */
export function BackButton({ white }: { white?: boolean }) {
  const goBack = useGoBack();
  const label = useT()('back_label');
  // Has to stay below both hooks: React needs the same hooks to run in each render, whether or not
  // there is a way back.
  if (!goBack) return null;
  return (
    <Tappable reach={50} onPress={goBack} accessibilityLabel={label} style={styles.button}>
      <PictureView picture={white ? Images.leftArrowWhite : Images.leftArrow} />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  button: { width: 24, marginLeft: Metrics.section },
});
