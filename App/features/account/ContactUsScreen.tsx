/*
 * Offers two ways to reach support, a live chat and an email. The chat is the same for all
 * countries, while the email is given the current country's code.
 */
import { useCountry } from 'App/context/country';
import { initSupportChat } from 'App/context/supportChat';
import { writeToSupport } from 'App/context/supportMail';
import { logEvent } from 'App/services/analytics';
import { MenuRow } from 'App/ui/lists/MenuRow';
import { Colors } from 'App/ui/theme/Colors';
import { Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { ScrollView, StyleSheet } from 'react-native';

/**
 * The event is logged first, so the press is counted whatever becomes of the chat.
 */
function openChat(): void {
  logEvent({ key: 'contact_us_screen_livechat' }, ['firebase']);
  initSupportChat();
}

export default function ContactUsScreen() {
  const { code } = useCountry();
  // Shared by both rows, so that arrow and spacing stay alike. It is spread after the title and
  // the action, and would replace a prop of the same name set before it.
  const look = { icon: Images.rightAngleGray, containerStyle: styles.row };
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <MenuRow title="live_chat_label" onPress={openChat} {...look} />
      <MenuRow title="help_email_us_menu" onPress={() => void writeToSupport(code)} {...look} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { paddingTop: Metrics.doubleSection },
  row: {
    marginHorizontal: Metrics.section,
    paddingVertical: Metrics.section,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
});
