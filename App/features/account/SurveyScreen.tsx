import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { openRoute } from 'App/navigation/openRoute';
import { WebFrame } from 'App/platform/webFrame';
import type { RootState } from 'App/state';
import { Tappable } from 'App/ui/buttons/Tappable';
import { LoadFailure } from 'App/ui/pages/LoadFailure';
import { LoadingIndicator } from 'App/ui/pages/LoadingIndicator';
import { PictureView } from 'App/ui/photos/Picture';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { surveyAddress } from './surveyAddress';

export interface SurveyParams {
  /** Of the booking that was just made. */
  refNo: string;
  user: RootState['user'];
}

/** The survey says this when it is done. */
const DONE = 'complete';

const leave = () => openRoute('RentScreen', { tab: 'upcoming' });

/** Asks how booking went, on the survey service's own page. Nobody has to answer. */
export default function SurveyScreen({ route: { params } }: ScreenProps<SurveyParams>) {
  const { top, bottom } = useSafeAreaInsets();
  const t = useT();
  const [isFailed, setFailed] = useState(false);
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      {isFailed ? (
        <LoadFailure onRetry={() => setFailed(false)} />
      ) : (
        <WebFrame
          source={{ uri: surveyAddress(params.refNo, params.user.info) }}
          title={t('survey_label')}
          loadingView={<LoadingIndicator />}
          onError={() => setFailed(true)}
          onMessage={(text) => text === DONE && leave()}
        />
      )}
      <Tappable
        reach={12}
        accessibilityLabel={t('close_label')}
        onPress={leave}
        style={[styles.close, { top: top + 16 }]}
      >
        <PictureView picture={Images.crossWhite} size={20} />
      </Tappable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  close: {
    position: 'absolute',
    right: 18,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: Colors.darkGreyDark,
  },
});
