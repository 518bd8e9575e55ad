import { useT } from 'App/base/translations/Translator';
import { Button } from 'App/ui/buttons/Button';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Metrics } from 'App/ui/theme/Metrics';
import { StyleSheet, View } from 'react-native';
import { PATIENCE } from './liveCheck';
import { ScanningCard } from './ScanningCard';

interface WaitingViewProps {
  secondsLeft: number;
  onSkip: () => void;
}

export function WaitingView({ secondsLeft, onSkip }: WaitingViewProps) {
  const t = useT();
  return (
    <View style={styles.page}>
      <ScanningCard />
      <AppText accessibilityLiveRegion="polite" white bold display centered>
        {`${t('kyc_please_wait')} ${t('kyc_verify_your_documents')}`}
      </AppText>
      <View style={styles.rest}>
        {secondsLeft > 0 ? <TimeLeft seconds={secondsLeft} /> : <TakingLonger onSkip={onSkip} />}
      </View>
    </View>
  );
}

function TimeLeft({ seconds }: { seconds: number }) {
  const passed = 100 - (seconds / PATIENCE) * 100;
  return (
    <>
      <AppText tKey="kyc_time_left" value={{ value: seconds }} white caption alignRight />
      <View style={styles.track}>
        <View style={[styles.passed, { width: `${passed}%` }]} />
      </View>
    </>
  );
}

function TakingLonger({ onSkip }: { onSkip: () => void }) {
  return (
    <View accessibilityLiveRegion="polite" style={styles.longer}>
      <AppText tKey="kyc_processing_taking_longer" white centered />
      <Button small transparent whiteText title="kyc_skip_btn" onPress={onSkip} buttonStyles={styles.skip} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.doubleSection,
    padding: Metrics.doubleSection,
    backgroundColor: Colors.primary,
  },
  // As high with the button as with the bar: nothing jumps when the time is up.
  rest: { alignSelf: 'stretch', minHeight: 90 },
  track: { height: 6, marginTop: 6, overflow: 'hidden', borderRadius: 3, backgroundColor: Colors.snow },
  passed: { height: 6, borderRadius: 3, backgroundColor: Colors.greenLighter },
  longer: { alignItems: 'center', gap: Metrics.section },
  skip: { minWidth: 120, borderWidth: 1, borderColor: Colors.snow },
});
