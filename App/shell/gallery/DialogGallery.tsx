/*
 * Offers small buttons that open dialogs, sheets, messages and a placeholder page. The dialogs are
 * all mounted from one table, and a single state value decides which of them is visible. The sheet
 * has a state of its own, so it opens and closes independently of the dialogs.
 */
import { sample } from 'App/base/translations/sample';
import { Button } from 'App/ui/buttons/Button';
import { BoxInput } from 'App/ui/forms/BoxInput';
import { InputWrapper } from 'App/ui/forms/InputWrapper';
import { AppText } from 'App/ui/text/AppText';
import { Images } from 'App/ui/theme/images';
import { BottomModal } from 'App/ui/windows/BottomModal';
import { ConfirmDialog } from 'App/ui/windows/ConfirmDialog';
import { showMessage } from 'App/ui/windows/flashMessage';
import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, useState } from 'react';
import { Named, Section } from './Section';

/**
 * Twelve repeats make about 900 characters, to show how a dialog copes with long content.
 */
const long = 'Mobil dikembalikan dengan jumlah bahan bakar yang sama seperti saat diambil. '.repeat(12);

/**
 * The key serves as button title, React key and the value held in `dialog`. A new entry therefore
 * gets its button and its dialog without further code.
 */
const DIALOGS: Record<string, ComponentProps<typeof ConfirmDialog>> = {
  'Two buttons': {
    title: 'Cancel this booking?',
    subtitle: 'The deposit comes back to your wallet within three days.',
    btnText: 'yes_btn',
    noBtn: true,
  },
  'One button': { title: 'SAMPLE', imageSample: Images.mykadRight, content: sample(long), btnText: 'CLOSE' },
  Loading: { title: 'Sending your request', loading: true },
  Success: { success: true, successImage: Images.tickCircle, successText: sample('Request sent') },
};

const MESSAGES = [
  { message: 'Saved', type: 'success' },
  { message: 'No internet connection', description: 'Please go online.', type: 'danger' },
  { message: 'This campaign has ended.', type: 'warning' },
] as const;

/**
 * Needs a navigator above it that has a screen called 'Placeholder', or the button "A page" leads
 * nowhere.
 */
export function DialogGallery() {
  const [dialog, setDialog] = useState<string>();
  // Undefined means closed. One value thus holds both whether the sheet is open and where it
  // stands.
  const [sheet, setSheet] = useState<'bottom' | 'centred'>();
  const navigation = useNavigation<{ navigate: (name: string) => void }>();
  // Serves for confirming as well as for dismissing: no sample dialog does anything but close.
  const hide = () => setDialog(undefined);
  // Sends the three messages at once, to show how they follow or cover each other. The sheet has
  // the same button, so this can also be tried while a sheet is open.
  const showAll = () => MESSAGES.map(showMessage);
  return (
    <Section name="Dialogs, sheets, messages">
      <Named name="ConfirmDialog">
        {Object.keys(DIALOGS).map((name) => (
          <Button key={name} small title={sample(name)} onPress={() => setDialog(name)} />
        ))}
      </Named>
      <Named name="BottomModal">
        <Button small title={sample('Bottom sheet')} onPress={() => setSheet('bottom')} />
        <Button small title={sample('Centred sheet')} onPress={() => setSheet('centred')} />
      </Named>
      <Named name="showMessage">
        <Button small title={sample('Three messages')} onPress={showAll} />
      </Named>
      <Named name="PlaceholderScreen">
        <Button small title={sample('A page')} onPress={() => navigation.navigate('Placeholder')} />
      </Named>
      {Object.entries(DIALOGS).map(([name, props]) => (
        <ConfirmDialog
          key={name}
          {...props}
          visible={dialog === name}
          hideModal={hide}
          onConfirmation={hide}
        />
      ))}
      <BottomModal
        visible={sheet !== undefined}
        centered={sheet === 'centred'}
        hideModal={() => setSheet(undefined)}
        contentStyle={{ padding: 16, gap: 12 }}
      >
        <AppText bold title dark>
          A sheet
        </AppText>
        <InputWrapper>
          <BoxInput autoFocus aria-label="Note" placeholder="Note" />
        </InputWrapper>
        <Button title={sample('Three messages')} onPress={showAll} />
      </BottomModal>
    </Section>
  );
}
