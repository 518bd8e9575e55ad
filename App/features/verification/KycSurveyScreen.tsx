/*
 * Asks what the member wants to use the app for and then opens home. A press marks the button,
 * sends the matching tags, reports the purpose and navigates, in that order and without waiting
 * for an answer. The choices are a fixed table that drives both the buttons and what is sent.
 */
import { useAuthContext } from 'App/context/auth';
import { api } from 'App/services/api';
import { FormButton } from 'App/ui/forms/FormButton';
import { GradientView } from 'App/ui/pages/GradientView';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { openHome } from './leave';
import { report } from './report';

/**
 * Purpose is the value for the report and for marking the button, tags is what the back end gets.
 * They differ for both, which is reported as one purpose but sent as two tags.
 */
const PURPOSES = [
  { purpose: 'renter', title: 'kyc_survery_rent_btn', tags: ['renter'] },
  { purpose: 'lender', title: 'kyc_survey_share_car_btn', tags: ['lender'] },
  { purpose: 'both', title: 'kyc_survey_both_btn', tags: ['lender', 'renter'] },
] as const;

export default function KycSurveyScreen() {
  const { isDodiUser } = useAuthContext().authState;
  // The screen can stay mounted beneath another one. Its light status bar is therefore removed as
  // soon as it loses focus.
  const isFocused = useIsFocused();
  // Undefined until the first press, so no button starts out marked.
  const [chosen, setChosen] = useState<string>();

  const choose = ({ purpose, tags }: (typeof PURPOSES)[number]) => {
    setChosen(purpose);
    // The copy is needed because the tags in the constant table are readonly, while the spread
    // makes a plain array.
    api.userTag({ tags: [...tags] });
    report('user_purpose', { type: purpose });
    openHome(isDodiUser);
  };

  return (
    <GradientView style={styles.page}>
      {isFocused && <StatusBar style="light" />}
      <AppText tKey="kyc_survey_title" accessibilityRole="header" white centered style={styles.title} />
      {PURPOSES.map((row) => {
        const isChosen = row.purpose === chosen;
        return (
          <FormButton
            key={row.purpose}
            type="inset"
            title={row.title}
            onPress={() => choose(row)}
            style={isChosen && styles.chosen}
            textStyle={isChosen && styles.chosenText}
          />
        );
      })}
    </GradientView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', gap: Metrics.section, paddingHorizontal: '10%' },
  title: { ...Fonts.style.title, fontSize: 24, color: Colors.snow, marginBottom: Metrics.section },
  chosen: { backgroundColor: Colors.snow },
  chosenText: { color: Colors.text },
});
