import { useT } from 'App/base/translations/Translator';
import { backHeader } from 'App/navigation/backHeader';
import { openRoute } from 'App/navigation/openRoute';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images/firstPage';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet } from 'react-native';

function LandingButton() {
  const label = useT()('back_label');
  return (
    <Tappable
      reach={40}
      onPress={() => openRoute('LandingScreen')}
      accessibilityLabel={label}
      style={styles.arrow}
    >
      <PictureView picture={Images.leftArrow} />
    </Tappable>
  );
}

/** For a screen that a link may open over any other: its arrow leads to the landing screen, not back. */
export const landingHeader = { ...backHeader, headerLeft: () => <LandingButton /> };

const styles = StyleSheet.create({ arrow: { marginLeft: Metrics.section } });
