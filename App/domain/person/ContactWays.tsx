import { useT } from 'App/base/translations/Translator';
import { Tappable } from 'App/ui/buttons/Tappable';
import { PictureView } from 'App/ui/photos/Picture';
import { Images } from 'App/ui/theme/images';
import { StyleSheet, View } from 'react-native';

const WAYS = [
  { way: 'onCall', label: 'call_label', on: Images.activeCaller, off: Images.inactiveCaller },
  { way: 'onSms', label: 'SMS', on: Images.activeSms, off: Images.inactiveSms },
  { way: 'onWhatsapp', label: 'WhatsApp', on: Images.whatsappActive, off: Images.whatsappInactive },
] as const;

export type ContactActions = Partial<Record<(typeof WAYS)[number]['way'], () => void>>;

/** Buttons for a call, a message and a chat. Without `contact` they are grey. */
export function ContactWays({ contact }: { contact?: ContactActions }) {
  const t = useT();
  return (
    <View style={styles.ways}>
      {WAYS.map(({ way, label, on, off }) => (
        <Tappable
          key={way}
          reach={8}
          disabled={!contact}
          onPress={contact?.[way]}
          accessibilityLabel={t<string>(label)}
        >
          <PictureView picture={contact ? on : off} size={28} />
        </Tappable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ ways: { flexDirection: 'row', gap: 20 } });
