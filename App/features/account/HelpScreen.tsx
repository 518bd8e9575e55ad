/*
 * Shows the help topics for the current country and opens the chosen one in the app's web screen,
 * after logging which it was. Both lists are built once by `helpRow`, and the country code picks
 * between them at render. Indonesia also gets a block of contact details below the topics.
 */
import { settings } from 'App/base/settings';
import type { TextKey } from 'App/base/translations/en';
import { useCountry, WEB_LINKS } from 'App/context/country';
import { useScreenView } from 'App/context/useScreenView';
import { openRoute } from 'App/navigation/openRoute';
import { logEvent } from 'App/services/analytics';
import { Divider } from 'App/ui/lists/Divider';
import { MenuRow } from 'App/ui/lists/MenuRow';
import { AppText } from 'App/ui/text/AppText';
import { Colors } from 'App/ui/theme/Colors';
import { type ImageKey, Images } from 'App/ui/theme/images';
import { Metrics } from 'App/ui/theme/Metrics';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

interface HelpMenuItem {
  /** How analytics names the row. */
  key: string;
  /**
   * Doubles as the React key of the row, so it must be unique within a list.
   */
  label: TextKey;
  /**
   * A name and not the picture itself; it is looked up in `Images` when the row is drawn.
   */
  icon: ImageKey;
  link: string;
}

/**
 * Mind the order of the arguments: `key` and `link` are both plain strings, so the type check
 * would not notice if they were swapped.
 */
const helpRow = (key: string, label: TextKey, icon: ImageKey, link: string): HelpMenuItem => ({
  key,
  label,
  icon,
  link,
});

/**
 * Shown for any country code but `ID`.
 */
const MALAYSIAN = [
  helpRow('faq', 'help_general_faq_menu', 'faq', WEB_LINKS.Faq),
  helpRow('renter', 'help_renter_menu', 'renter', WEB_LINKS.Renter),
  helpRow('host', 'help_host_menu', 'host', WEB_LINKS.Host),
  helpRow('payments', 'help_payments_menu', 'paymentMenu', WEB_LINKS.FaqPayment),
  helpRow('wallet', 'help_wallet_menu', 'walletMenu', WEB_LINKS.FaqWallet),
  helpRow('accident', 'help_accident_menu', 'accidentMenu', WEB_LINKS.FaqAccident),
  helpRow('delivery', 'help_delivery_menu', 'deliveryMenu', WEB_LINKS.FaqDelivery),
];

/**
 * Has no payments and no wallet row. The topics it shares with the other list keep the same `key`,
 * so analytics counts them together across countries.
 */
const INDONESIAN = [
  helpRow('faq', 'help_general_faq_menu', 'faq', WEB_LINKS.FaqID),
  helpRow('renter', 'help_renter_menu', 'renter', WEB_LINKS.RenterID),
  helpRow('host', 'help_host_menu', 'host', WEB_LINKS.HostID),
  helpRow('accident', 'help_accident_menu', 'accidentMenu', WEB_LINKS.FaqAccidentID),
  helpRow('delivery', 'help_delivery_menu', 'deliveryMenu', WEB_LINKS.FaqDeliveryID),
];

/**
 * Logs the row's key, not its translated title, so the reports do not depend on the language. The
 * host row, for example, logs the value `host` and then opens the host link of the list it came
 * from.
 */
function openHelp({ key, link }: HelpMenuItem): void {
  logEvent({ key: 'Help_open', data: { value: key } }, ['leanplum']);
  openRoute('WebScreen', { link });
}

/** The topics of the operator's help centre. */
export default function HelpScreen() {
  // The same code decides twice below, on the list and on the contacts, so the two cannot
  // disagree.
  const { code } = useCountry();
  useScreenView('HelpScreen');
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {(code === 'ID' ? INDONESIAN : MALAYSIAN).map((item, index) => (
        <Fragment key={item.label}>
          {index > 0 && <Divider />}
          <MenuRow
            title={item.label}
            sideIcon={Images[item.icon]}
            icon={Images.rightAngleGray}
            onPress={() => openHelp(item)}
            containerStyle={styles.row}
          />
        </Fragment>
      ))}
      {code === 'ID' && <IndonesianContacts />}
    </ScrollView>
  );
}

/**
 * Text props shared by the lines of the contact block. The last line there sets its own line
 * height of 24 and so does without them.
 */
const line = { caption: true, lh: 16 };

/** Always in Indonesian: these are for the country's consumers, whatever language the app runs in. */
const IndonesianContacts = () => (
  <View style={styles.contacts}>
    <AppText {...line} bold>
      Layanan Pelanggan Korvi
    </AppText>
    <AppText {...line}>{`Email: ${settings.SUPPORT_ID_EMAIL}`}</AppText>
    <AppText {...line}>{`Telp: ${settings.SUPPORT_ID_PHONE}`}</AppText>
    <AppText {...line} bold style={styles.authority}>
      Layanan Pengaduan Konsumen
    </AppText>
    <AppText {...line} bold>
      Ditjen PKTN Kementerian Perdagangan
    </AppText>
    <AppText caption lh={24}>{`${settings.CONSUMER_COMPLAINTS_ID_PHONE} (Whatsapp Only)`}</AppText>
  </View>
);

/**
 * Rows carry their own side padding instead of the page, so the dividers between them are not
 * inset by it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { paddingBottom: Metrics.section },
  row: { minHeight: 60, gap: Metrics.section, paddingHorizontal: Metrics.section },
  contacts: {
    margin: Metrics.section,
    padding: Metrics.section,
    borderRadius: 8,
    backgroundColor: Colors.lightGreyLighter,
  },
  authority: { marginTop: Metrics.section },
});
