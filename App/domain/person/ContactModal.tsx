import { useT } from 'App/base/translations/Translator';
import { useCountry, WEB_LINKS } from 'App/context/country';
import { openRoute } from 'App/navigation/openRoute';
import { LiveChatButton } from 'App/ui/buttons/LiveChatButton';
import { Divider } from 'App/ui/lists/Divider';
import { HeaderBar } from 'App/ui/pages/HeaderBar';
import { ScrollingContent } from 'App/ui/pages/ScrollingContent';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { BottomModal } from 'App/ui/windows/BottomModal';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ContactActions, ContactWays } from './ContactWays';

interface ContactModalProps extends ContactActions {
  visible: boolean;
  hideModal: () => void;
  /** Whom the buttons reach. */
  contactType: 'host' | 'guest';
  contactEnable?: boolean;
  /** Called once the sheet begins to close. */
  onLiveChat: () => void;
}

/** Buttons that reach the other party of a booking, and Korvi's support. */
export function ContactModal(props: ContactModalProps) {
  const { visible, hideModal, contactType, contactEnable = true } = props;
  const t = useT();
  const openLiveChat = () => {
    hideModal();
    props.onLiveChat();
  };
  return (
    <BottomModal visible={visible} hideModal={hideModal} height="50%" accessibilityLabel={t('contact_title')}>
      <HeaderBar leftIcon={Images.iconHeaderClose} leftAction={hideModal} title="contact_title" />
      <ScrollingContent>
        <View style={styles.content}>
          <ContactRow whom={t(contactType === 'host' ? 'Host' : 'Guest').toLowerCase()}>
            <ContactWays contact={contactEnable ? props : undefined} />
          </ContactRow>
          {contactType === 'host' && !contactEnable && <NotYet leave={hideModal} />}
          <Divider />
          <ContactRow whom="Korvi">
            <LiveChatButton onPress={openLiveChat} />
          </ContactRow>
        </View>
      </ScrollingContent>
    </BottomModal>
  );
}

const ContactRow = ({ whom, children }: { whom: string; children: ReactNode }) => (
  <View style={styles.row}>
    <AppText bold dark shrink>
      <AppText tKey="contact_title" bold dark /> {whom}
    </AppText>
    {children}
  </View>
);

function NotYet({ leave }: { leave: () => void }) {
  const { code } = useCountry();
  const learnMore = () => {
    leave();
    openRoute('WebScreen', { link: code === 'MY' ? WEB_LINKS.Faq : WEB_LINKS.FaqID });
  };
  return (
    <View style={styles.note}>
      <AppText caption>
        <AppText tKey="contact_host_description" caption />{' '}
        <AppText
          tKey="contact_host_description_highlight"
          caption
          primaryColor
          underline
          onPress={learnMore}
        />
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: Metrics.section, padding: Metrics.section },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 44,
  },
  note: { padding: 12, borderRadius: Metrics.borderRadius, backgroundColor: Colors.lightGreyLighter },
});
