/*
 * Lays out the entry of a one-time code: where it was sent, a way back for a wrong number, the
 * caller's input field, a notice, and a countdown beside the link for another code. It keeps no
 * state; taps and the expiry go out through callbacks. `codeUntil` steers two places at once: when
 * it is null, both the explanation and the countdown are missing, while the link to resend stays.
 */
import { goBack } from 'App/navigation/openRoute';
import { Tappable } from 'App/ui/buttons/Tappable';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Fonts } from 'App/ui/theme/Fonts';
import { Metrics } from 'App/ui/theme/Metrics';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CodeTimer } from './CodeTimer';
import type { Notice } from './useCode';

interface CodeEntryProps {
  /** The whole number that the code was sent to. */
  phoneNumber: string;
  notice: Notice | null;
  /** The moment when the code expires, in milliseconds; null when none is on its way. */
  codeUntil: number | null;
  /**
   * While true, the link back is disabled and greyed, so a tap on it can't leave the page in the
   * middle of the check.
   */
  isChecking: boolean;
  /**
   * Called by CodeTimer at `codeUntil`. The timer's effect starts anew only when that moment
   * changes, so it calls the function from that render: don't let it depend on values that change
   * later.
   */
  expire: () => void;
  /** Undefined while no other code can be asked for. */
  resend: (() => void) | undefined;
  /** The field for the code. */
  children: ReactNode;
}

/** Asks for the one-time code that went to a phone. */
export const CodeEntry = ({ phoneNumber, notice, codeUntil, isChecking, ...props }: CodeEntryProps) => (
  <>
    <AppText tKey="otp_title" accessibilityRole="header" style={styles.title} />
    {codeUntil !== null && <Explanation phoneNumber={phoneNumber} />}
    <Tappable reach={14} disabled={isChecking} onPress={goBack} style={styles.link}>
      <AppText tKey="otp_not_your_number" style={[styles.notYourNumber, isChecking && styles.resting]} />
    </Tappable>
    {props.children}
    {notice && <CodeNotice {...notice} />}
    <View style={styles.row}>
      {codeUntil !== null && (
        <>
          <CodeTimer until={codeUntil} onExpiry={props.expire} />
          <AppText> | </AppText>
        </>
      )}
      <Tappable reach={14} disabled={!props.resend} onPress={props.resend}>
        <AppText tKey="otp_resend_code" style={[styles.resendCode, !props.resend && styles.resting]} />
      </Tappable>
    </View>
  </>
);

/**
 * Nested texts flow as one paragraph while parts of it have their own style. The explicit blanks
 * are needed because JSX drops the white space at the end of a line.
 */
const Explanation = ({ phoneNumber }: { phoneNumber: string }) => (
  <AppText lh={21} style={Fonts.style.section}>
    <AppText tKey="otp_we_have_sent" /> <AppText tKey="otp_four_digit_verification" style={styles.bold} />{' '}
    <AppText tKey="otp_number" value={{ value: phoneNumber }} style={[styles.bold, styles.number]} />{' '}
    <AppText tKey="otp_enter_below" />
  </AppText>
);

/**
 * The service's own text wins; without one, or with an empty one, the translation of `tKey` is
 * shown. An error is announced at once by a screen reader, other news when it has finished
 * speaking.
 */
const CodeNotice = ({ text, tKey, value, isError }: Notice) => (
  <AppText
    tKey={text ? undefined : tKey}
    value={{ value }}
    error={isError}
    accessibilityLiveRegion={isError ? 'assertive' : 'polite'}
  >
    {text}
  </AppText>
);

/**
 * Without `as const`, TypeScript would widen 'underline' to string, which the type of a text style
 * rejects.
 */
const link = { color: Colors.primary, textDecorationLine: 'underline' } as const;

/**
 * `resting` comes last in the style lists above, so its grey replaces the link colour.
 */
const styles = StyleSheet.create({
  title: { ...Fonts.style.title, marginBottom: Metrics.halfSection },
  bold: { fontFamily: Fonts.type.baseBold },
  number: { color: Colors.primary },
  link: { alignSelf: 'flex-start' },
  notYourNumber: { ...link, marginTop: Metrics.section, marginBottom: Metrics.halfSection },
  row: { flexDirection: 'row', marginTop: Metrics.section },
  resendCode: { ...Fonts.style.normal, ...link },
  resting: { color: Colors.lightGreyDarker },
});
