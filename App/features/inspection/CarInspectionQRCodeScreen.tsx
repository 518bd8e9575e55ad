import { useT } from 'App/base/translations/Translator';
import type { ScreenProps } from 'App/navigation/lazyScreen';
import { goBack, openRoute } from 'App/navigation/openRoute';
import { onBackButton } from 'App/platform/backButton';
import type { Id } from 'App/services/records';
import { Tappable } from 'App/ui/buttons/Tappable';
import { SendingPlace } from 'App/ui/forms/SubmitButton';
import { PictureView } from 'App/ui/photos/Picture';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics, scale } from 'App/ui/theme/Metrics';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QrCode } from './handOver/QrCode';
import { useHandOver } from './handOver/useHandOver';
import type { InspectionCodeParams } from './params';

export default function CarInspectionQRCodeScreen({ route: { params } }: ScreenProps<InspectionCodeParams>) {
  const { inspectionId } = params;
  return inspectionId === undefined ? <NoCode /> : <Code {...params} inspectionId={inspectionId} />;
}

/** There is nothing to hand over. */
function NoCode() {
  useEffect(() => openRoute('RentScreen'), []);
  return null;
}

function Code({ inspectionId, fromInspectionStep, onSkip }: InspectionCodeParams & { inspectionId: Id }) {
  const t = useT();
  const { skip, isSkipping } = useHandOver(inspectionId, onSkip);
  const close = useClose(fromInspectionStep);
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <QrCode
            value={`car_inspection:${inspectionId}`}
            size={scale(160)}
            label={t('inspection_code_label')}
          />
          <AppText tKey="guest_qrcode_title" accessibilityRole="header" display primaryColor bold centered />
          <AppText tKey="guest_qrcode_subtitle" centered />
          <SendingPlace isSending={isSkipping} height={SKIP}>
            <Tappable onPress={skip} style={styles.skip}>
              <AppText tKey="kyc_skip_btn" caption bold color={Colors.grey} />
            </Tappable>
          </SendingPlace>
        </View>
      </ScrollView>
      <View style={styles.close}>
        <Tappable reach={10} accessibilityLabel={t('back_label')} onPress={close}>
          <PictureView picture={Images.leftArrowWhite} />
        </Tappable>
      </View>
    </View>
  );
}

/** The steps that led here are over: from them the way leads to the trip, which has the code too. */
function useClose(fromInspectionStep = false) {
  const close = fromInspectionStep ? () => openRoute('RentScreen') : goBack;
  const latest = useRef(close);
  latest.current = close;
  useFocusEffect(
    useCallback(
      () =>
        onBackButton(() => {
          latest.current();
          return true;
        }),
      [],
    ),
  );
  return close;
}

const SKIP = 44;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  content: { flexGrow: 1, justifyContent: 'center', padding: Metrics.section, paddingTop: 90 },
  card: {
    alignItems: 'center',
    gap: Metrics.section,
    padding: Metrics.space,
    backgroundColor: Colors.snow,
    borderRadius: Metrics.borderRadius,
  },
  skip: { minWidth: 88, height: SKIP, alignItems: 'center', justifyContent: 'center' },
  close: { position: 'absolute', top: Metrics.navBarHeight, left: scale(20), width: 24, height: 24 },
});
