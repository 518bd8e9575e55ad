/*
 * Draws the app's buttons side by side so that their looks can be compared. Form buttons are
 * written out one by one, while the plain ones come from a table of props. All of them share one
 * press handler, which shows a message as proof that the press arrived.
 */
import { sample } from 'App/base/translations/sample';
import { Button } from 'App/ui/buttons/Button';
import { LiveChatButton } from 'App/ui/buttons/LiveChatButton';
import { FormButton } from 'App/ui/forms/FormButton';
import { GradientView } from 'App/ui/pages/GradientView';
import { Images } from 'App/ui/theme/images';
import { showFlashMessage } from 'App/ui/windows/flashMessage';
import { StyleSheet, View } from 'react-native';
import { Section } from './Section';

/**
 * Each entry is spread into one Button, and its prop names become the title: { disabled: true,
 * transparent: true } reads "disabled + transparent". The empty entry has no names to join, so it
 * falls back to "Button". No two entries may be equal, because their JSON text is the React key.
 */
const VARIANTS = [
  {},
  { secondary: true },
  { critical: true },
  { transparent: true },
  { primaryReversed: true },
  { secondaryReversed: true },
  { outline: true },
  { facebook: true, whiteText: true, icon: Images.iconFB },
  { addData: true },
  { removeData: true },
  { disabled: true },
  { disabled: true, transparent: true },
  { large: true },
  { small: true },
  { xsmall: true },
] as const;

const pressed = () => showFlashMessage('Pressed', 'success');

/**
 * The button with only an icon has an accessibility label, since it has no title that could be
 * read out.
 */
export function ButtonGallery() {
  return (
    <>
      <Section name="FormButton">
        <FormButton title="submit_btn" onPress={pressed} />
        <FormButton
          title={sample('Simpan dan lanjutkan ke langkah pembayaran berikutnya')}
          onPress={pressed}
        />
        <FormButton title={sample('With an icon')} icon={Images.calendarGreen} onPress={pressed} />
        <FormButton title={sample('Secondary')} type="secondary" onPress={pressed} />
        <FormButton title={sample('Not valid')} type="secondary" isValid={false} onPress={pressed} />
        <FormButton icon={Images.calendarGreen} accessibilityLabel="Calendar" onPress={pressed} />
        <GradientView style={styles.dark}>
          <FormButton title={sample('Inset')} type="inset" onPress={pressed} />
        </GradientView>
      </Section>
      <Section name="Button">
        {VARIANTS.map((variant) => (
          <Button
            key={JSON.stringify(variant)}
            title={sample(Object.keys(variant).join(' + ') || 'Button')}
            onPress={pressed}
            {...variant}
          />
        ))}
      </Section>
      <Section name="LiveChatButton">
        <View style={styles.row}>
          <LiveChatButton tKey="kyc_need_help" onPress={pressed} />
          <LiveChatButton size="big" onPress={pressed} />
        </View>
      </Section>
    </>
  );
}

const styles = StyleSheet.create({
  dark: { padding: 16, borderRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
});
